namespace MainGame;

/// <summary>Numbers and switches that several areas share while the program runs.</summary>
public static class GlobalVar
{
    /// <summary>The coins for the bonus goal of a level.</summary>
    public const int BonusReward = 40;

    /// <summary>The back key closes screens.</summary>
    public static bool KeycodeTrackerLock { get; set; }

    /// <summary>New levels are looked for on the server.</summary>
    public static bool HotFix { get; set; } = true;

    /// <summary>The player may be asked to start anew for new levels.</summary>
    public static bool CheckForceUpdate { get; set; }

    /// <summary>Which guide hand may show.</summary>
    public static int CurHandId { get; set; } = 1;
}
