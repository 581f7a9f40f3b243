/*
 * Draws the challenge's tile on the home screen and leads from it into the challenge. Every second
 * the tile lets the system check for a new day and then redraws itself from the system and the
 * saved record. A tap and the TriggerHomePanel_dc message both end in OnBtn, which passes the
 * unlock level, missing data and the profile prompt in that order before it opens the challenge's
 * screen.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The challenge of the day.</summary>
public sealed class HomePanel_DailyChallenge : HomeEntry
{
    private const int AfterNaming = 2;

    [Bound("Root/Day")] private readonly MyText day = null!;
    [Bound("Root/Effect")] private readonly Node effect = null!;

    private static DailyChallengeData Record => SaveDataMgr.S.GetData<DailyChallengeData>();

    private DailyChallengeSystem Challenges => this.GetSystem<DailyChallengeSystem>();

    /// <summary>Day of the month. While a reward is due the tile speaks of its day, or today's challenge would seem to be done.</summary>
    private int ShownDay => Challenges.CanClaimReward() ? Challenges.GetHistoryRankingData()!.rankingInfo.DayNumber % 100 : GameClock.S.DailyChallengeTime.Day;

    public static int GetUnlockLevel() => DailyChallengeSystem.UnlockLevel;

    public static bool IsUnlock() => DailyChallengeSystem.IsUnlocked;

    /// <summary>
    /// Without today's board only a due reward counts; with one, the point also stays until the
    /// play button was clicked for that date.
    /// </summary>
    public bool CanShowReddot() => Challenges.CanClaimReward() || Challenges.todayChallengeConfig is { } today && !Record.GetDateClickPlayBtn(today.date);

    public override void Refresh()
    {
        RefreshRedPoint();
        RefreshTime();
        var isOnline = CustomExtensions.GetInternetState();
        Icon.SpriteName = isOnline ? "HP_ic_dc" : "HP_ic_dc_offline";
        // Being offline greys an unlocked tile as well, while the effect below depends on the
        // unlock level alone.
        Icon.IsGrey = !IsUnlock() || !isOnline;
        effect.Active = IsUnlock();
        // A due reward for 20250806 shows 6, without a leading zero.
        day.Value = $"{ShownDay}";
    }

    public override void AutoRefresh() => RefreshRedPoint();

    /// <summary>The newer lesson is only a hand on this tile, once; true when it is shown now.</summary>
    public bool CheckGuideHand()
    {
        if (!Switches.IsNewDcGuide || Record.showedHomepanelHand) return false;
        Record.SetShowedHomepanelHand();
        // OnBtn takes the hand away again.
        ShowsHand = true;
        return true;
    }

    /// <param name="popType">Handed to the challenge's screen.</param>
    public async Task OnBtn(int popType)
    {
        AudioHelper.PlaySound(1);
        EventReportMgr.Report(GameReportEvents.daily_challenge_icon);
        ShowsHand = false;
        if (!IsUnlock())
        {
            ShowTip(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des2, GetUnlockLevel()));
            return;
        }
        // Not awaited, so the tap does not wait for the scores.
        Challenges.SendWaitingScores().Forget();
        // Storing the result in inited spares later taps the pull. After a pull made here only its
        // own result decides, and that speaks of today's data, not of the history day.
        if (!Challenges.IsReady && !(Challenges.inited = await Challenges.TryGetAllData(showLoading: true)))
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1)).Send();
            // The home screen still waits for the player's return from a game.
            if (popType != DailyChallengePanel.NoPop) Home.HomeRefreshAnim();
            return;
        }
        // True ends the tap here, before the challenge opens.
        if (ProfileHelper.TryShowSelectHeadOrName(AfterNaming)) return;
        // Possible even when the system is ready: a later download without a board sets it to null
        // and leaves inited as it was.
        if (Challenges.todayChallengeConfig == null)
        {
            Challenges.TryGetTodayConfig(() => DailyChallengePanel.Open(popType));
            return;
        }
        EventReportMgr.Report(GameReportEvents.daily_challenge_page, "guide", UIMgr.S.IsOpenOrLoading<GuideDailyChallengePanel>() ? 1 : 0);
        DailyChallengePanel.Open(popType);
        // Ends the start label that RefreshTime shows under the newer lesson.
        if (Switches.IsNewDcGuide) Record.SetClickedHomepanelIcon();
    }

    protected override void OnBtn() => OnBtn(DailyChallengePanel.NoPop).Forget();

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.LevelPass, EventID.OnApplicationContinue);
        On<TriggerHomePanel_dc>(wish => OnBtn(wish.Popup).Forget());
    }

    protected override void OnSecond()
    {
        // Can be called each second, because AsksForNextDay lets the same board cause a request
        // only once in 60 seconds.
        Challenges.CheckDay();
        Refresh();
    }

    private void RefreshRedPoint() => ShowRedPoint(IsUnlock() && CanShowReddot());

    private void RefreshTime()
    {
        // The first case that fits wins, so a due reward hides both the start label and the
        // countdown.
        if (!IsUnlock()) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, GetUnlockLevel()), EntryLabel.Locked);
        else if (Challenges.CanClaimReward()) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish), EntryLabel.Ready);
        else if (Switches.IsNewDcGuide && !Record.clickedHomepanelIcon) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Race_Start), EntryLabel.Ready);
        else ShowLabel(Countdown.ToMidnight(GameClock.S.DailyChallengeTime));
    }
}
