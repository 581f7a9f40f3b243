/*
 * Supplies a board with letter scores and a dictionary read straight from the tables and word
 * files, without the game's word model. The members that would choose or look up words for the
 * board throw, so a replay that needs one of them stops at once instead of going on with an
 * invented answer.
 */
using Cardwise.Host;
using MainGame;
using Newtonsoft.Json;
using TableDataConfig;

namespace Game.Tests.Boards;

/// <summary>The letter scores and the dictionary of a language. A solved board never asks for a letter.</summary>
internal sealed class TableWords : IBoardWords
{
    private readonly Dictionary<string, int> scores;
    private readonly HashSet<string> dictionary;

    /// <summary>
    /// Codes other than EN and ES get the scores of PT, while the dictionary files are looked up by
    /// the code as given.
    /// </summary>
    public TableWords(string language)
    {
        IEnumerable<WordScoreRow> rows = language switch
        {
            "EN" => new WordScoreConfig_EN().data.Values,
            "ES" => new WordScoreConfig_ES().data.Values,
            _ => new WordScoreConfig_PT().data.Values,
        };
        scores = rows.ToDictionary(row => row.id, row => row.score);
        // All numbered lists of the language go into one set, so a word that stands in several of
        // them does no harm.
        dictionary = [.. Directory.GetFiles(PackageFolder.Combine("words"), language + "_dic_*.json")
            .SelectMany(file => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(file))!)];
    }

    /// <summary>
    /// The comparison is exact, so upper and lower case must be those of the files.
    /// </summary>
    public bool IsWord(string word) => dictionary.Contains(word);

    /// <summary>
    /// Throws for a letter that has no row in the score table.
    /// </summary>
    public int GetWordScore(string letter) => scores[letter];

    /// <summary>
    /// Keeps the letter as it is, so a replay meets the letters that the solution was made for.
    /// </summary>
    public string ResetLetter(string letter) => letter;

    public string GetRandomWord() => throw new NotSupportedException();

    public string GetRandomWordByDiff(List<string>? ignoreWords) => throw new NotSupportedException();

    public string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord) => throw new NotSupportedException();

    public List<string> GetMaxScoreWord(List<string> letters, int count) => throw new NotSupportedException();

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic) =>
        throw new NotSupportedException();

    public List<string> GetExtraLongWords(string word) => throw new NotSupportedException();

    public List<string> GetTrueCommonWords(string word) => throw new NotSupportedException();
}
