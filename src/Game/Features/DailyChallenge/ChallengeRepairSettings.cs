namespace MainGame;

/// <summary>Players whose daily challenge records lost something once, by their ids.</summary>
public sealed class ChallengeRepairSettings
{
    /// <summary>The days, as in "20250307", on which the player was first.</summary>
    public Dictionary<string, List<string>> firstPlaces { get; set; } = [];

    /// <summary>The number of days in a row that the player had completed.</summary>
    public Dictionary<string, int> completedDays { get; set; } = [];
}
