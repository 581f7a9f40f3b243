using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>The words of the definition screen: which are asked for, and what their pages say.</summary>
public sealed class DictionaryPages(IEnumerable<string> played)
{
    private const int MostWords = 25;

    /// <summary>The last words played, in the order of play.</summary>
    public List<string> words { get; } = [.. played.TakeLast(MostWords)];

    /// <summary>The words as the server's address names them.</summary>
    public string RequestWords => string.Join(',', words);

    private static WordDefinitions? Definitions => WordDefinitions.In(I18NMgr.GetLanCode(PlayedLanguage.S.Current));

    /// <summary>One entry a page, the last word played first. A word that the server does not know has no page.</summary>
    public List<WordInfo> GetWordInfos(List<WordInfo> reply) =>
        [.. Enumerable.Reverse(words).Select(word => reply.Find(info => info?.word == word)).OfType<WordInfo>()];

    /// <summary>Whether there is anything to read about one of the words at least.</summary>
    public static bool Explain(IEnumerable<string> words) => Definitions is { } definitions && words.Any(definitions.Explain);

    /// <summary>The definitions of a page, each with the kind of word that it is about where that is known.</summary>
    public static List<(string Kind, string Definition)> GetLines(WordInfo info)
    {
        if (info is not { exist: 1, content: { } content }) return [];
        var gender = info.gender switch
        {
            1 => ",masculine",
            2 => ",feminine",
            _ => "",
        };
        return [.. content.Select(sense => (sense.POS + gender is { Length: > 0 } kind ? $"({kind})" : "", sense.definition))];
    }
}
