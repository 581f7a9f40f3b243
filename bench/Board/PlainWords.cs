/*
 * Answers with constants, empty lists or the very argument it was given, and keeps no state, so
 * equal calls get equal answers.
 */
using MainGame;

namespace Cardwise.Bench;

/// <summary>A word model that costs nothing, so that only the board is measured.</summary>
internal sealed class PlainWords : IBoardWords
{
    public bool IsEnglish => true;

    public int GetWordScore(string letter) => 1;

    public string ResetLetter(string letter) => letter;

    public string GetRandomWord() => "A";

    public string GetRandomWordByDiff(List<string>? ignoreWords) => "T";

    public string GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord) => "S";

    /// <summary>
    /// Ignores the count and hands back the caller's own list, so a change to the result changes
    /// the argument too.
    /// </summary>
    public List<string> GetMaxScoreWord(List<string> letters, int count) => letters;

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic) => letter;

    public List<string> GetExtraLongWords(string word) => [];

    public List<string> GetTrueWords(string word) => [];

    public List<string> GetTrueCommonWords(string word) => [];
}
