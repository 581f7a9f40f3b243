/*
 * Drives the ranking screen from opening to closing. OnPanelOpen draws a past day at once when its
 * reward is due, and otherwise waits for today's ranking; only that second way sets openSuccess
 * and runs Welcome. RefreshAll is the one full redraw, and OnFixedStep calls it when another
 * ranking has come in. ShowHistory decides for config, ranking, buttons and timer alike which of
 * the two days is meant, so they change together.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Today's ranking and the way to today's board; or, while its reward is due, the final ranking of the last day played.</summary>
[UIInfoConfig(nameof(DailyChallengePanel))]
public sealed partial class DailyChallengePanel : AbstractPanel
{
    public const int NoPop = -1;

    private const float PodiumStepSeconds = 0.2f;

    [Bound] private readonly MyButton closeBtn = null!, claimBtn = null!;
    [Bound("SafeArea/Column/Title/Timer/Content/Label")] private readonly MyText leftTime = null!;
    [Bound] private readonly DailyChallengShop shopComp = null!;
    [Bound] private readonly DailyChallengeRankReward historyReward = null!;

    private int m_PopType = NoPop;
    private bool m_GotoHome, m_IsDeepDive, loading;

    /// <summary>The past day stays on the screen after its reward was taken.</summary>
    private bool forceShowHistory;

    private float sinceTick;

    [field: Bound("SafeArea/Column/Title/+GuideBtn")] public MyButton GuideBtn { get; } = null!;

    /// <summary>Today's ranking has come and is shown.</summary>
    public bool openSuccess { get; private set; }

    private static DailyChallengeData Record => SaveDataMgr.S.GetData<DailyChallengeData>();

    private static GuideData Guides => SaveDataMgr.S.GetData<GuideData>();

    private DailyChallengeSystem Challenges => this.GetSystem<DailyChallengeSystem>();

    /// <param name="popType">Where the player comes from: a <see cref="DailyChallengePopPanel"/>'s type or <see cref="NoPop"/>.</param>
    public static void Open(int popType = NoPop) => UIMgr.S.OpenPanel<DailyChallengePanel>(popType);

    public bool ShowHistory() => forceShowHistory || Challenges.CanClaimReward();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        m_PopType = ListHelper.TryGet(args, 0, NoPop);
        m_GotoHome = false;
        // Read once per opening, so that the rewards shown and the one claimed follow the same
        // state.
        m_IsDeepDive = this.GetSystem<DeepDiveJourneySystem>().IsActive();
        if (ShowHistory()) Enter();
        else Challenges.TryGetTodayRanking(OnRankingLoaded, OnRankingFailed);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, OnCloseBtn);
        OnClick(GuideBtn, OnGuideBtn);
        OnClick(claimBtn, OnContinueBtn);
        OnClick(playBtn, OnPlayBtn);
        OnClick(playRewardBtn, OnRewardBtn);
        shopComp.AddEvent();
        shopComp.Refresh();
    }

    protected override void RemoveEvent()
    {
        base.RemoveEvent();
        shopComp.RemoveEvent();
    }

    protected override void OnClose()
    {
        base.OnClose();
        // Only OnCloseBtn sets the flag. A panel closed in another way, as by the callback that
        // DailyChallengePopPanel sets, doesn't start the home animation.
        if (m_GotoHome) UIMgr.S.FindPanel<HomePanel>()?.HomeRefreshAnim();
    }

    protected override void OnFixedStep()
    {
        // Nothing is compared before the first drawing, and while Reload waits no tick may start a
        // second one.
        if (loading || showRankingData == null) return;
        // A sum of exactly 1 still waits for the next step, and what exceeds it is dropped, so
        // ticks come slightly more than a second apart.
        if ((sinceTick += Clock.FixedStep) <= 1) return;
        sinceTick = 0;
        // Records compare by value but the lists in them by reference, so a newly read ranking
        // counts as news even when its players are the same.
        if (HasNews) RefreshAll();
        else RefreshTime();
    }

    /// <summary>Rankings also come in when others ask for them.</summary>
    private bool HasNews => GetRanking() is { } ranking && ranking != showRankingData;

    private DailyChallengeServerConfig? GetConfig() => ShowHistory() ? Challenges.GetHistoryChallengeConfig() : Challenges.GetTodayChallengeConfig();

    private DailyChallengeRankServerData? GetRanking() => ShowHistory() ? Challenges.GetHistoryRankingData() : Challenges.GetTodayRankingData();

    private void OnRankingLoaded()
    {
        // The reply can arrive after the player has left.
        if (!hasOpen) return;
        Enter();
        openSuccess = true;
        Welcome().Forget();
    }

    private void OnRankingFailed()
    {
        if (!hasOpen) return;
        openSuccess = false;
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1)).Send();
        // The home screen may still wait for the player's return from a game.
        OnCloseBtn();
    }

    private void Enter()
    {
        RefreshAll();
        PlayOpenAni().Forget();
    }

    /// <summary>The podium rises from the third place to the first.</summary>
    private async Task PlayOpenAni()
    {
        body.Get<Animator>()!.Play("Open");
        for (var place = PodiumPlace.Count; place >= 1; place--)
        {
            // With three places the sounds sound_dc_3, sound_dc_2 and sound_dc_1 follow after
            // about 0.2, 0.4 and 0.6 seconds.
            await WaitForSeconds(PodiumStepSeconds);
            AudioHelper.PlaySoundByName($"sound_dc_{place}");
        }
    }

    private void RefreshAll()
    {
        // ShowHistory reads this same flag, so once true it stays true through later redraws until
        // OnContinueBtn clears it.
        forceShowHistory = ShowHistory();
        var ranking = GetRanking();
        // What has not come is shown as a day that nobody has played.
        RefreshRanks(GetConfig() ?? new(), ranking ?? new());
        if (forceShowHistory) AudioHelper.PlaySoundByName("sound_dc_reward");
        // Asks for the claim itself and not for forceShowHistory: after claiming, the past day is
        // still drawn, but its reward card must not return. The card needs a ranking with a
        // currentUser, which a due reward is taken to imply.
        if (Challenges.CanClaimReward()) ShowFinalRank(ranking!.currentUser!);
        else historyReward.Hide();
        RefreshBtns();
        RefreshTime();
    }

    private void ShowFinalRank(CurrentUserRankData own) =>
        historyReward.Show(own.ranking, own.score, shownDay.GetRankShowType(own.ranking), shownDay.GetReward(own.ranking, m_IsDeepDive), ClaimReward);

    private void ClaimReward()
    {
        // Without a reward no panel opens, yet the card goes away. The past ranking stays until
        // claimBtn is pressed.
        if (Challenges.ClaimReward(m_IsDeepDive) is { } reward) RewardPanel.Open(reward, close: null);
        historyReward.Hide();
    }

    private void RefreshTime()
    {
        if (ShowHistory())
        {
            leftTime.Value = I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish);
            return;
        }
        leftTime.Value = DateHelper.FormatLeftTimeTwo(Math.Max(0, Challenges.GetLeftTime()));
        // Asked only on the way for today; a past day on the screen returns above and so never
        // triggers the reload.
        if (Challenges.AsksForNextDay()) Reload().Forget();
    }

    private async Task Reload()
    {
        loading = true;
        // The panel may close during the wait, so hasOpen is read after the reply and not before.
        if (await Challenges.TryGetAllData(showLoading: true) && hasOpen) RefreshAll();
        loading = false;
    }

    private void OnContinueBtn()
    {
        // Must come before RefreshAll, which would otherwise keep the flag. If a reward is still
        // due, the past day is drawn again all the same.
        forceShowHistory = false;
        RefreshAll();
    }

    private void OnCloseBtn()
    {
        // Set before closing, since OnClose reads it.
        m_GotoHome = true;
        CloseSelfPanel();
    }
}
