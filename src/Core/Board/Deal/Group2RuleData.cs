namespace MainGame;

/// <summary>Cards that spell one word between them, drawn from the candidates when the deal is filled.</summary>
public sealed class Group2RuleData
{
    public List<int> cardIds { get; set; } = [];

    public List<string> wordList { get; set; } = [];

    public Group2RuleData Clone() => new() { cardIds = [.. cardIds], wordList = [.. wordList] };
}
