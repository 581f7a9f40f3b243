/*
 * Brings the challenge's boards and rankings from the server into the system's fields.
 * DownloadConfig and DownloadRanking each await one request and hand the reply to Take, which
 * stores it through their lambda and picks the callback. Results for today go to the today fields,
 * those for another day to the history fields. TryGetAllData joins these downloads into one full
 * pull, while the TryGetToday methods fetch a single part behind a loading panel.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Fetching boards and rankings. An empty day is today. A reply that refuses calls neither callback.</remarks>
public sealed partial class DailyChallengeSystem
{
    private const string Today = "";
    private const int FullPullSeconds = 30;

    /// <summary>True when today's board and ranking have both come.</summary>
    public async Task<bool> TryGetAllData(bool showLoading)
    {
        if (showLoading) LoadingPanel.Open(LoadingPanel.LoadingData, FullPullSeconds, PanelType.Auto);
        var allSuccess = await _TryGetAllData();
        if (showLoading) CloseLoading();
        // Comes after the pull because it compares the history day with today's. It checks for
        // itself what has arrived, so it may also run after a pull that failed.
        RecordBestRank();
        return allSuccess;
    }

    public async Task<bool> _TryGetAllData()
    {
        try
        {
            // The history day does not count in the returned value; IsHistoryMissing tells
            // separately whether its board or ranking is still lacking.
            if (CanDownLoadHistory())
            {
                var day = Record.lastChallengeDate;
                await DownloadRanking(day);
                await DownloadConfig(day);
            }
            // The single & asks for the board even when the ranking failed; && would skip it.
            return await DownloadRanking(Today) & await DownloadConfig(Today);
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            // Turning the failure into false lets TryGetAllData go on to close its loading panel.
            HostLog.Error("The daily challenge cannot be fetched.", problem);
            return false;
        }
    }

    public async Task<bool> DownloadConfig(string date, Action? timeoutCallback = null, Action? successCallback = null) =>
        Take(await ChallengeRequests.GetConfig(date), timeoutCallback, successCallback, config =>
        {
            if (date != Today)
            {
                historyChallengeConfig = config;
                return true;
            }
            todayChallengeConfig = config == null ? null : KeepDay(config);
            // Must follow the assignment above: sending compares each waiting day with today's
            // board and returns at once without one. It is not awaited, so the download does not
            // wait for the scores.
            SendWaitingScores().Forget();
            return config != null;
        });

    public async Task<bool> DownloadRanking(string date, Action? timeoutCallback = null, Action? successCallback = null) =>
        Take(await ChallengeRequests.GetRanking(date), timeoutCallback, successCallback, ranking =>
        {
            // One that names no day must neither end the game in progress nor be claimed.
            if (ranking?.rankingInfo.date == "") ranking = null;
            if (date != Today)
            {
                historyRankingData = ranking;
                return true;
            }
            todayRankingData = ranking;
            // Without a ranking there is no server day to compare with, so a saved game is left
            // alone.
            if (ranking == null) return false;
            // A game that is being played stays until it is left, and one of a later day until the clock is right again.
            if (Record.challengeSaveData is { } game && string.CompareOrdinal(game.date, ranking.rankingInfo.date) < 0 && !IsPlaying) RunStore.DropDaily();
            return true;
        });

    public void TryGetTodayConfig(Action? successCallBack)
    {
        LoadingPanel.Open(LoadingPanel.LoadingData);
        // Joined delegates run in order, so the loading panel is closed before the caller's action
        // starts. A null action adds nothing.
        DownloadConfig(Today, CloseLoading, CloseLoading + successCallBack).Forget();
    }

    public void TryGetTodayRanking(Action? successCallBack, Action? failCallBack)
    {
        LoadingPanel.Open(LoadingPanel.LoadingData);
        DownloadRanking(Today, CloseLoading + failCallBack, CloseLoading + successCallBack).Forget();
    }

    /// <summary>For the debug tools: any day's challenge takes the place of today's.</summary>
    public void TryGetTodayConfigTest(string date, Action<DailyChallengeServerConfig>? successCallBack)
    {
        LoadingPanel.Open(LoadingPanel.LoadingData);
        DownloadConfigTest(date, CloseLoading, config =>
        {
            CloseLoading();
            todayChallengeConfig = config;
            successCallBack?.Invoke(config);
        }).Forget();
    }

    /// <summary>
    /// Goes round Take and KeepDay: nothing is stored here, the day in the record stays, and the
    /// caller's action decides where the board goes.
    /// </summary>
    public async Task DownloadConfigTest(string date, Action? timeoutCallback, Action<DailyChallengeServerConfig>? successCallback)
    {
        var reply = await ChallengeRequests.GetConfig(date);
        if (reply == null) timeoutCallback?.Invoke();
        else if (reply is { code: MirthNetHelper.Success, result: { } config }) successCallback?.Invoke(config);
    }

    /// <summary>
    /// Holds on to one board for a day: if the record has a playable one for 20250806, a second
    /// fetch of 20250806 returns that one and drops the new. A board of another date replaces it in
    /// the record, but only if it can be played; otherwise it is returned without being saved.
    /// </summary>
    private static DailyChallengeServerConfig KeepDay(DailyChallengeServerConfig config)
    {
        if (Record.day is { } kept && kept.date == config.date && ChallengeBoard.CanPlay(kept)) return kept;
        if (ChallengeBoard.CanPlay(config)) Record.SetDay(config);
        return config;
    }

    private static void CloseLoading() => UIMgr.S.ClosePanel<LoadingPanel>();

    /// <param name="keep">Stores the result; false when it is of no use.</param>
    private static bool Take<T>(Respond<T>? reply, Action? timeoutCallback, Action? successCallback, Func<T?, bool> keep)
    {
        // A null reply does not match this pattern. It goes on to the timeout callback, as does a
        // successful reply whose result keep turns down.
        if (reply is { code: not MirthNetHelper.Success }) return false;
        var isKept = reply != null && keep(reply.result);
        (isKept ? successCallback : timeoutCallback)?.Invoke();
        return isKept;
    }
}
