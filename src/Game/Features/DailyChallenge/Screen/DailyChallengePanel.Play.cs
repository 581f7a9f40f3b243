/*
 * Shows the panel's buttons and starts today's board. RefreshBtns reads shownDay, which
 * RefreshRanks stores, so it has to run after it. OnPlayBtn turns a press away while a reward is
 * due or the day can't be played; otherwise it marks the click, picks the saved or a new board,
 * and reports the start.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The way to the board.</remarks>
public sealed partial class DailyChallengePanel
{
    private const int FromChallenge = 99;
    private const float RefusalSeconds = 5;

    [Bound] private readonly MyButton playBtn = null!, playRewardBtn = null!;
    [Bound] private readonly Node playBtnIcon = null!, hand = null!;
    [Bound] private readonly MyText playTxt = null!;

    /// <summary>By the numbers of the reports.</summary>
    private enum Start { Fresh, Resumed, SavedWithoutBoard }

    /// <summary>The game in progress; one of another day waits for it.</summary>
    private ChallengeSaveData? Begun => Record.challengeSaveData is { } game && game.date == Challenges.GetTodayChallengeConfig()?.date ? game : null;

    private RankingInfo RankedDay => Challenges.GetTodayRankingData()?.rankingInfo ?? new();

    public void RefreshBtns()
    {
        var isHistory = ShowHistory();
        (claimBtn.Node.Active, playBtn.Node.Active) = (isHistory, !isHistory);
        playRewardBtn.Node.Active = !isHistory && Switches.IsNewDCPop && !Record.dailyRewardClaimed.ContainsKey(shownDay.date);
        // Icon and reward button exclude each other, so this line must follow the one that settles
        // the reward button.
        playBtnIcon.Active = !playRewardBtn.Node.Active;
        hand.Active = !Record.clickedPlayBtn && Guides.IsComplete(DailyChallengeSystem.GuideName);
        playTxt.Value = I18NMgr.GetCurStr(Begun != null ? LanguageDefine.btn_continue
            : Record.challengeCountMap.ContainsKey(RankedDay.date) ? LanguageDefine.btn_retry : LanguageDefine.Home_Start_Play);
    }

    private void OnPlayBtn()
    {
        if (Challenges.CanClaimReward())
        {
            // It has just become due, and the next game would take its place.
            RefreshAll();
            return;
        }
        if (GetConfig() is not { } day || !ChallengeBoard.CanPlay(day))
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_CardTypeDes), RefusalSeconds).Send();
            return;
        }
        DailyGuides.ReportOnce(step: 6);
        Record.SetClickedPlayBtn();
        Record.SetDateClickPlayBtn(day.date);

        var begun = Begun?.levelSaveData?.gridData;
        // A save of today with grid data gives Resumed (1), one without it SavedWithoutBoard (2),
        // and no save of today Fresh (0). The last two both open the board from GetTodayGridData.
        var start = begun != null ? Start.Resumed : Begun != null ? Start.SavedWithoutBoard : Start.Fresh;
        var board = begun ?? Challenges.GetTodayGridData();
        // The warning gets Play as its callback; starting here as well after it returned true
        // could open the game twice. The report below goes out in both cases.
        if (!DailyGuides.WarnsIfLate(Play)) Play();
        EventReportMgr.Report(GameReportEvents.daily_challenge_play, new()
        {
            ["type"] = (int)start, ["rank"] = Challenges.GetTodayRankingData()?.OwnRank ?? 0, ["level_Num"] = RankedDay.DayNumber,
            ["time"] = Record.GetChallengeCount(RankedDay.date) + 1,
        });

        // Uses the board chosen above, so a start delayed by the warning still opens the one that
        // was reported.
        void Play() => GameUIHelper.OpenGamePanel(
            ChallengeBoard.CreateLevelConfig(), board, FromChallenge, GamePlayType.DailyChallenage, CloseWhenCovered);
    }
}
