using System.Reflection;

namespace MainGame;

/// <summary>Every switch of the build, with the value that it ships with. A new one is a field here and nothing more.</summary>
public static class Switches
{
    /// <summary>The last level without the top-task race.</summary>
    public static readonly BuildSwitch<int> TopTaskUnlockLevel = new(38);

    /// <summary>The second form of the top-task screens and of their bar on the home screen.</summary>
    public static readonly BuildSwitch<bool> IsTopTask2 = new(false);

    /// <summary>New players are asked about notifications by a popup of ours.</summary>
    public static readonly BuildSwitch<bool> IsNotificationPreAuth = new(false);

    /// <summary>The other rules for loading interstitials.</summary>
    public static readonly BuildSwitch<bool> IsInterReq = new(false);

    /// <summary>Full-screen ad units are chosen by their price floors.</summary>
    public static readonly BuildSwitch<bool> IsVesk2 = new(true);

    /// <summary>A new player's price floors follow his last three ads instead of five.</summary>
    public static readonly BuildSwitch<bool> IsVesk2NU = new(false);

    /// <summary>Interstitials begin later, and at first follow only every second level.</summary>
    public static readonly BuildSwitch<bool> IsInterDelay = new(false);

    public static readonly BuildSwitch<bool> IsTravelJournal = new(false);

    /// <summary>The home screen has its bar of five tabs.</summary>
    public static readonly BuildSwitch<bool> IsHomeSwitch = new(true);

    /// <summary>The lessons are spread over ten levels instead of five.</summary>
    public static readonly BuildSwitch<bool> IsNewGuide = new(false);

    /// <summary>The first land has another picture, icon and title.</summary>
    public static readonly BuildSwitch<bool> IsNewLand = new(false);

    /// <summary>The newer prompt to turn notifications on.</summary>
    public static readonly BuildSwitch<bool> IsNewPush = new(false);

    /// <summary>The newer reward popups of the daily challenge.</summary>
    public static readonly BuildSwitch<bool> IsNewDCPop = new(false);

    /// <summary>The newer lesson of the daily challenge.</summary>
    public static readonly BuildSwitch<bool> IsNewDcGuide = new(false);

    /// <summary>A store is reviewing the build: every offer can be reached, whatever the level and the date.</summary>
    public static readonly BuildSwitch<bool> IOSChecking = new(false);

    /// <summary>No ads for ever are offered at a special price, in the shop and by a popup.</summary>
    public static readonly BuildSwitch<bool> LimitShopOpen = new(false);

    /// <summary>Feedback is followed by the player's report files.</summary>
    public static readonly BuildSwitch<bool> EightMinPointBack = new(true);

    /// <summary>The start looks for the cloud copy of a player who is logged in.</summary>
    public static readonly BuildSwitch<bool> FBSaveDataBack = new(true);

    /// <summary>The weekly subscription is on sale.</summary>
    public static readonly BuildSwitch<bool> SubscribeOpen = new(false);

    /// <summary>The word missions run.</summary>
    public static readonly BuildSwitch<bool> DailyTaskOpen = new(false);

    // Nothing depends on these at present.
    public static readonly BuildSwitch<bool> IsMoreLayer = new(false);
    public static readonly BuildSwitch<bool> IsNotitificationTimeSensitive = new(false);
    public static readonly BuildSwitch<bool> IsIDChange = new(true);
    public static readonly BuildSwitch<bool> IsNewLevelConfigTest = new(false);
    public static readonly BuildSwitch<bool> OpenInterDelay = new(false);
    public static readonly BuildSwitch<bool> SaveDataBack = new(false);
    public static readonly BuildSwitch<bool> IEasterBasketBudleOpen = new(true);
    public static readonly BuildSwitch<bool> IFoolDayBudleOpen = new(true);
    public static readonly BuildSwitch<bool> IsOnceDayBudleOpen = new(true);
    public static readonly BuildSwitch<bool> IsStPatricksDayBudleOpen = new(true);

    private static Dictionary<string, IBuildSwitch> ByName =>
        typeof(Switches).GetFields(BindingFlags.Public | BindingFlags.Static).ToDictionary(each => each.Name, each => (IBuildSwitch)each.GetValue(null)!);

    /// <summary>Turns a switch as a command line says it. Throws <see cref="FormatException"/> with a sentence for the user.</summary>
    /// <param name="setting">Such as "IsTopTask2=on" or "TopTaskUnlockLevel=5".</param>
    public static void Turn(string setting)
    {
        if (setting.Split('=') is not [var name, var value] || !ByName.TryGetValue(name, out var known))
            throw new FormatException($"'{setting}' is not like IsTopTask2=on. The switches are: {string.Join(", ", ByName.Keys)}.");
        known.TurnTo(value);
    }

    /// <summary>Turns on whatever this build keeps off.</summary>
    public static void TurnAllOn()
    {
        foreach (var known in ByName.Values.OfType<BuildSwitch<bool>>()) known.Turn(true);
    }

    /// <summary>Puts every switch back to the value that it ships with.</summary>
    public static void Restore()
    {
        foreach (var known in ByName.Values) known.Restore();
    }
}
