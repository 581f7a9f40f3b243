using System.Globalization;

namespace MainGame;

/// <summary>What a daily challenge adds to its result.</summary>
/// <param name="gridName">The day as yyyyMMdd.</param>
public sealed record DailyChallenageSettleData(string gridName)
{
    /// <summary>The rank of a player who has none.</summary>
    public const int NoRank = 999999;

    /// <summary>The rank before this score was posted.</summary>
    public int oldRank { get; init; } = NoRank;

    /// <summary>The rank that the posted score gave; 0 when the post failed.</summary>
    public int newRank { get; set; }

    public int score { get; init; }

    /// <summary>The best score of the day before this run.</summary>
    public int oldHistoryScore { get; init; }

    /// <summary>The best score of the day after it.</summary>
    public int newHistoryScore { get; init; }

    /// <summary>The score was posted, so the new rank is known.</summary>
    public bool IsRanked => newRank > 0;

    public int intName => int.TryParse(gridName, NumberStyles.Integer, CultureInfo.InvariantCulture, out var day) ? day : 0;
}
