using MainGame;

namespace Game.Tests.Board;

/// <summary>A word model with few letters, which hands out those of a script before it makes one up.</summary>
internal sealed class TestWords : IBoardWords
{
    public Queue<string> NextLetters { get; } = new();

    /// <summary>The one word that the pile leads to while the tray is built.</summary>
    public string LongWord { get; init; } = "";

    /// <summary>The one word that the pile knows for the last cards.</summary>
    public string CommonWord { get; init; } = "";

    public bool IsEnglish { get; init; } = true;

    public int GetWordScore(string letter) => letter switch
    {
        "A" or "E" or "I" or "O" or CardData.Wild => 1,
        "N" or "R" or "S" or "T" => 2,
        "QU" => 10,
        _ => 3,
    };

    public string ResetLetter(string letter) => letter == "Ñ" ? "N" : letter;

    public string GetRandomWord() => Next("R");

    public string GetRandomWordByDiff(List<string>? ignoreWords) =>
        Next(new[] { "T", "N", "D" }.First(letter => ignoreWords?.Contains(letter) != true));

    public string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord) => Next("L");

    public List<string> GetMaxScoreWord(List<string> letters, int count) =>
        [.. letters.OrderByDescending(GetWordScore).Take(count)];

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic) =>
        dic.TryGetValue(GetWordScore(letter), out var tier) ? tier.Letters.First(other => other != letter) : letter;

    public List<string> GetExtraLongWords(string word) => Match(LongWord, word);

    public List<string> GetTrueWords(string word) => [];

    public List<string> GetTrueCommonWords(string word) => Match(CommonWord, word);

    private static List<string> Match(string word, string pattern) =>
        word.Length == pattern.Length && word.Zip(pattern).All(pair => pair.Second == '$' || pair.First == pair.Second)
            ? [word]
            : [];

    private string Next(string otherwise) => NextLetters.TryDequeue(out var letter) ? letter : otherwise;
}
