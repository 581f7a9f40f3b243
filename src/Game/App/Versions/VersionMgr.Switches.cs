/*
 * Passes each question on to the member of Switches that has the same name. Nothing is stored or
 * decided here, so a feature's form is changed there, and callers keep asking through VersionMgr.
 * The methods are static and need no instance, so they can be asked before the singleton has been
 * created.
 */
namespace MainGame;

/// <remarks>Which form of each feature this version has; <see cref="Switches"/> says what each means.</remarks>
public sealed partial class VersionMgr
{
    /// <summary>
    /// The one answer here that is a number and not a yes or no.
    /// </summary>
    public static int TopTaskUnlockLevel() => Switches.TopTaskUnlockLevel;

    public static bool IsTopTask2() => Switches.IsTopTask2;

    public static bool IsMoreLayer() => Switches.IsMoreLayer;

    public static bool IsNotitificationTimeSensitive() => Switches.IsNotitificationTimeSensitive;

    public static bool IsNotificationPreAuth() => Switches.IsNotificationPreAuth;

    public static bool IsInterReq() => Switches.IsInterReq;

    public static bool IsTravelJournal() => Switches.IsTravelJournal;

    public static bool IsHomeSwitch() => Switches.IsHomeSwitch;

    public static bool IsIDChange() => Switches.IsIDChange;

    public static bool IsInterDelay() => Switches.IsInterDelay;

    public static bool IsNewGuide() => Switches.IsNewGuide;

    public static bool IsNewLevelConfigTest() => Switches.IsNewLevelConfigTest;

    public static bool IsNewLand() => Switches.IsNewLand;

    public static bool IsNewPush() => Switches.IsNewPush;

    public static bool IsNewDCPop() => Switches.IsNewDCPop;

    public static bool IsNewDcGuide() => Switches.IsNewDcGuide;
}
