using ZendaFramework;

namespace MainGame;

/// <summary>Draws words of a length from a list that its owner fills.</summary>
public sealed class ThesaurusUtility(Random random)
{
    private const string NoWord = "ABCD";

    private ILookup<(int Length, bool IsRepeat), string>? filed;

    /// <summary>The words that count, in small letters.</summary>
    public List<string> allWordDic { get; } = [];

    /// <summary>The words to draw from.</summary>
    public List<string> spyWordDic { get; } = [];

    /// <summary>Files the words to draw from, unless some are filed already.</summary>
    public void InitWordDicByLength()
    {
        if (filed is not { Count: > 0 }) filed = spyWordDic.ToLookup(word => (word.Length, word.Distinct().Count() < word.Length));
    }

    public bool IsRightWord(string word) => allWordDic.Contains(word.ToLowerInvariant());

    /// <param name="isRepeat">Whether the word is to have some letter twice.</param>
    public string GetSpyRandomWord(int length, bool isRepeat)
    {
        if (filed?[(length, isRepeat)].ToList() is { Count: > 0 } words) return words[random.Next(words.Count)];
        Log.e((isRepeat ? "没有重复字母的单词" : "没有无重复字母的单词") + length);
        return NoWord;
    }
}
