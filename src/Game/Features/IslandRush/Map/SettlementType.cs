namespace MainGame;

/// <summary>The change that the map of the island race has to show.</summary>
public enum SettlementType
{
    None = 0,
    LevelUp = 1,

    /// <summary>A level had too few stars or was given up, or the time is over.</summary>
    Failed = 2,
    Success = 3,
}
