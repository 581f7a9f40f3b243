namespace MainGame;

/// <summary>The words that count when a player spells them, but that the game never makes of a wild letter if it can help it.</summary>
internal sealed class RudeWords
{
    private readonly HashSet<string> words = [];

    public RudeWords(string json)
    {
        var list = new WordListReader(json);
        while (list.Read()) words.Add(list.Word.ToString());
    }

    /// <summary>The polite ones of these words in their order, or all when none is.</summary>
    public List<string> Avoid(List<string> fitting) => fitting.FindAll(word => !words.Contains(word)) is { Count: > 0 } polite ? polite : fitting;
}
