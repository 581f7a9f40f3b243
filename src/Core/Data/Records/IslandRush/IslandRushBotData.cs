namespace MainGame;

/// <summary>A made-up player of the island rush who is shown.</summary>
public sealed class IslandRushBotData
{
    public int botId { get; set; }

    public int headId { get; set; }

    public int frameId { get; set; }

    public string displayName { get; set; } = "";

    public int seed { get; set; }

    public IslandRushBotStatus status { get; set; }

    public bool isActive => status == IslandRushBotStatus.Active;
}
