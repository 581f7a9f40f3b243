using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Knows at every start whether the player is new, and brings the records of an older version up to date.</summary>
public sealed partial class VersionMgr : TSingleton<VersionMgr>
{
    private const int LastVersionWithOldStarBox = 87;
    private const string SilverLesson = "guide_silver";

    /// <summary>No version was recorded when the program started. It holds until the program ends.</summary>
    public bool isNewUser { get; set; }

    private static GameData Game => Data<GameData>();

    public void HandlerVersion()
    {
        var before = Game.appVersionCode;
        var now = AndroidNativeHelper.S.GetAppVersionCode();
        Game.SetVersionCode(now);
        Log.i("-------------> manage user version");
        if (before == 0) StartStep.Run("new user", HandleNewUser);
        else HandleOldUser(before != now, before);
        StartStep.Run("every user", HandleAllUser);
    }

    private static void HandleOldUser(bool upgrade, int before)
    {
        if (upgrade) StartStep.Run("upgrade", () => HandleOldUserUpgrade(before));
    }

    private static void HandleAllUser() => Game.SetLastOpenTimeStamp(DateHelper.GetNowTimeStampMil());

    private static void HandleNewUser()
    {
        Game.SetInstallTimeStamp(DateHelper.GetNowTimeStampMil());
        Data<HotFixData>().CheckGroupByGroupNum();
        Data<NotificationData>().SetUserType(NotificationUserType.NewUser);
    }

    private static void HandleOldUserUpgrade(int before)
    {
        RunStore.ReplaceLevel();
        var levels = Data<HotFixData>();
        levels.ClearAll();
        Game.SetCanFixScoutGift(true);
        // Before every lesson that his level has left behind counts as had.
        if (Data<LevelsData>().HasReached(SilverLesson)) IntroduceSilver();
        GuideHelper.ForceSkipGuide();
        Data<GuideData>().Complete("Bguide_StarBox");
        levels.GetGroupNum();
        levels.SetGroup(HotFixGroup.A, isReport: false);
        if (before <= LastVersionWithOldStarBox && !Data<StarBoxData>().HasShownUpgradeBox) Data<StarBoxData>().SetNeedShowUpgradeBox(true);
        ChallengeRepairs.TryAll1StDC(Game.uid, Data<DailyChallengeData>());
        ChallengeRepairs.TryFixDCCompleteCount(Game.uid, Data<DailyChallengeData>());
        Data<NotificationData>().SetUserType(NotificationUserType.OldUserFromUpgrade);
    }

    /// <summary>Silver cards came later than the player, so their introduction is still due, unless a level has given it.</summary>
    private static void IntroduceSilver()
    {
        EventReportMgr.S.ReportEvent("TEST_levels_0703_ALL", EventPlatform.Firebase, single: true);
        if (Game.showNewSPecialPanelDic.ContainsKey((int)CardType.Silver) || Data<GuideData>().IsComplete(SilverLesson)) return;
        Game.SetCanShowNewSpecialCard((int)CardType.Silver, false);
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
