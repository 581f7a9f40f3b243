namespace MainGame;

/// <summary>Numbers and switches that several areas share while the program runs.</summary>
public static class GlobalVar
{
    /// <summary>A card's size in board units.</summary>
    public const float Width = 126, Height = 170;

    /// <summary>Its size in the tray.</summary>
    public const float Width_Select = 102, Height_Select = 148;

    /// <summary>The coins for the bonus goal of a level.</summary>
    public const int BonusReward = 40;

    /// <summary>The items that have a picture of their own as the reward of a book.</summary>
    public static IReadOnlyDictionary<int, string> BookRewardIconMap { get; } = new Dictionary<int, string> { [ItemId.Coin] = "itemicon_coin9" };

    /// <summary>The back key closes screens. Nothing turns it on.</summary>
    public static bool KeycodeTrackerLock { get; set; }

    /// <summary>New levels are looked for on the server.</summary>
    public static bool HotFix { get; set; } = true;

    /// <summary>The player may be asked to start anew for new levels.</summary>
    public static bool CheckForceUpdate { get; set; }

    /// <summary>Which guide hand may show.</summary>
    public static int CurHandId { get; set; } = 1;

    /// <summary>The island race's home entry owes the player its guide hand.</summary>
    public static bool NeedShowIslandRushWearGuide { get; set; }

    public static bool IOSChecking => Switches.IOSChecking;

    public static bool SaveDataBack => Switches.SaveDataBack;

    public static bool EightMinPointBack => Switches.EightMinPointBack;

    public static bool FBSaveDataBack => Switches.FBSaveDataBack;

    /// <summary>The only switch that the remote values set.</summary>
    public static bool OpenInterDelay
    {
        get => Switches.OpenInterDelay;
        set => Switches.OpenInterDelay.Turn(value);
    }

    /// <summary>Puts back what a run of the game changes, for a process that starts it more than once.</summary>
    public static void Reset() => (KeycodeTrackerLock, CheckForceUpdate, CurHandId, NeedShowIslandRushWearGuide) = (false, false, 1, false);
}
