namespace MainGame;

/// <summary>What the rules ask of the word model, in the word language of the level.</summary>
public interface IBoardWords
{
    /// <summary>The tables of letters were written for English.</summary>
    bool IsEnglish { get; }

    /// <summary>The points of one card with this letter.</summary>
    int GetWordScore(string letter);

    /// <summary>The letter without its accent: cards carry base letters.</summary>
    string ResetLetter(string letter);

    /// <summary>Any letter, all with the same chance.</summary>
    string GetRandomWord();

    /// <summary>A letter drawn by how well it suits a board; the wild letter when every other is ignored.</summary>
    string GetRandomWordByDiff(List<string>? ignoreWords);

    /// <summary>A letter worth one of these scores, or null when the ignored one is the only such letter.</summary>
    string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord);

    /// <summary>The letters of the highest scores.</summary>
    List<string> GetMaxScoreWord(List<string> letters, int count);

    /// <summary>Another letter of the same score. It halves the weight of the letter it picks.</summary>
    string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic);

    /// <summary>Words worth leading a player to that fit a pattern with wild letters.</summary>
    List<string> GetExtraLongWords(string word);

    /// <summary>All words that the game accepts for a pattern with wild letters.</summary>
    List<string> GetTrueWords(string word);

    /// <summary>Common words that fit a pattern with wild letters.</summary>
    List<string> GetTrueCommonWords(string word);
}
