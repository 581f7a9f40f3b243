using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The challenge of the day.</summary>
public sealed class HomePanel_DailyChallenge : HomeEntry
{
    private const string Challenge = "DailyChallengePanel";

    [Bound("Root/Day")] private readonly MyText day = null!;

    private DailyChallengeSystem Challenges => this.GetSystem<DailyChallengeSystem>();

    private static int UnlockLevel => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel("guide_dailyChallenge");

    private static bool IsUnlock => Level >= UnlockLevel;

    private bool CanShowReddot => Challenges.CanClaimReward()
        || Challenges.todayChallengeConfig is { } today && !SaveDataMgr.S.GetData<DailyChallengeData>().GetDateClickPlayBtn(today.date);

    public override void Refresh()
    {
        Show(!IsUnlock || FeaturePanels.Has(Challenge));
        ShowRedPoint(IsUnlock && CanShowReddot);
        if (!IsUnlock) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, UnlockLevel), EntryLabel.Locked);
        else if (Challenges.CanClaimReward()) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish), EntryLabel.Ready);
        else ShowLabel(Countdown.ToMidnight(GameClock.S.DailyChallengeTime));
        Icon.IsGrey = !IsUnlock || !CustomExtensions.GetInternetState();
        day.Value = GameClock.S.DailyChallengeTime.Day.ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="popType">What the challenge's screen shows first; -1 for nothing in particular.</param>
    public async Task Open(int popType)
    {
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEventByConfig("daily_challenge_icon");
        if (!IsUnlock)
        {
            ShowTip(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des2, UnlockLevel));
            return;
        }
        if (!Challenges.inited && !(Challenges.inited = await Challenges.TryGetAllData(showLoading: true)))
        {
            EnumEventSystem.S.Send(EventID.DialogTxt, I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1));
            return;
        }
        if (ProfileHelper.TryShowSelectHeadOrName(2)) return;
        if (Challenges.todayChallengeConfig == null)
        {
            Challenges.TryGetTodayConfig(() => FeaturePanels.Open(Challenge, popType));
            return;
        }
        EventReportMgr.S.ReportEventByConfig("daily_challenge_page", new() { ["guide"] = FeaturePanels.IsOpen("GuideDailyChallengePanel") ? 1 : 0 });
        FeaturePanels.Open(Challenge, popType);
    }

    protected override void OnBtn() => Open(-1).Forget();

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.LevelPass, EventID.OnApplicationContinue);
        On(EventID.TriggerHomePanel_dc, (_, args) => Open(ListHelper.TryGet(args, 0, -1)).Forget());
    }

    protected override void OnSecond() => Refresh();
}
