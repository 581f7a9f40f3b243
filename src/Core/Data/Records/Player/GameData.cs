using ZendaFramework;

namespace MainGame;

/// <summary>What belongs to the player and to no single feature. This part: the installation and its days.</summary>
public sealed partial class GameData : IDataClass
{
    private const int FreeRewardsADay = 2;

    /// <summary>The version seen at the last start; 0 before the first.</summary>
    public int appVersionCode { get; set; }

    /// <summary>Unix milliseconds, -1 before the first start was handled.</summary>
    public long installTimeStamp { get; set; } = -1;

    /// <inheritdoc cref="installTimeStamp"/>
    public long lastOpenTimeStamp { get; set; } = -1;

    /// <summary>The day that the records were last begun anew for.</summary>
    public DateTime lastRefreshTime { get; set; }

    /// <summary>The last day that brought what comes once a day. A clock that is put back brings nothing again.</summary>
    public DateTime lastGivenDay { get; set; }

    public DateTime fristReportTime { get; set; }

    public DateTime lastReportTime { get; set; }

    /// <summary>Seconds played today.</summary>
    public double openSec { get; set; }

    public Dictionary<DateTime, double> openSecDic { get; set; } = [];

    public int openDayCount { get; set; }

    public bool deepLinkPlayer { get; set; }

    public string? fcmToken { get; set; }

    /// <summary>Keys of the red dots that were seen today.</summary>
    public List<string> dailyRedPointList { get; set; } = [];

    public int freeRewardCount { get; set; } = FreeRewardsADay;

    /// <summary>By word length: how many words of it the player has submitted.</summary>
    public Dictionary<int, int> wordStatisticalDic { get; set; } = [];

    /// <summary>By kind of card: whether its introduction was shown.</summary>
    public Dictionary<int, bool> showNewSPecialPanelDic { get; set; } = [];

    /// <summary>Keeps the first time it is given.</summary>
    public DateTime FristReportTime
    {
        get => fristReportTime;
        set
        {
            if (fristReportTime == default) fristReportTime = Changed(value);
        }
    }

    public DateTime LastReportTime
    {
        get => lastReportTime;
        set => lastReportTime = Changed(value);
    }

    public double OpenSec
    {
        get => openSec;
        set => openSec = Changed(value);
    }

    public int OpenDayCount
    {
        get => openDayCount;
        set => openDayCount = Changed(value);
    }

    public DateTime installTime => DateHelper.GetLocalZoneDateTimeFromStampMil(installTimeStamp);

    public DateTime lastOpenTime => DateHelper.GetLocalZoneDateTimeFromStampMil(lastOpenTimeStamp);

    public void SetVersionCode(int code) => appVersionCode = Changed(code);

    public void SetInstallTimeStamp(long ms) => installTimeStamp = Changed(ms);

    public void SetLastOpenTimeStamp(long ms) => lastOpenTimeStamp = Changed(ms);

    /// <summary>Whole days since the installation.</summary>
    public int GetLifeDay() => (DateHelper.GetNow() - installTime).Days;

    public void SetOpenSecDic(DateTime date, double sec) => openSecDic[date] = Changed(sec);

    public void SetFCMToken(string? token) => fcmToken = Changed(token);

    public void SetDeepLinkPlayer(bool isDeepLink)
    {
        deepLinkPlayer = Changed(isDeepLink);
        UpperGame.S?.OnUserSourceKnown();
    }

    public void ReduceFreeRewardCount() => freeRewardCount = Changed(freeRewardCount - 1);

    public void AddWordStatisticalDic(int wordLength, int count) =>
        wordStatisticalDic[wordLength] = Changed(Counts.Add(wordStatisticalDic.GetValueOrDefault(wordLength), count));

    public void SetCanShowNewSpecialCard(int type, bool showed) => showNewSPecialPanelDic[type] = Changed(showed);

    /// <summary>The first kind of card that still waits for its introduction; 0 for none.</summary>
    public int GetCanShowNewSpecialCardType() => showNewSPecialPanelDic.FirstOrDefault(entry => !entry.Value).Key;

    /// <summary>Whether the records have been begun anew for this day.</summary>
    public bool HasBegunToday()
    {
        var now = GameClock.S.serverTime;
        // An answer of the server may set the clock back a little, even over a midnight that has been passed.
        return lastRefreshTime == now.Date || lastRefreshTime == now.AddMinutes(1).Date;
    }

    /// <summary>Begins the day; false when an earlier one has come back.</summary>
    public bool SetLastRefreshTime()
    {
        lastRefreshTime = Changed(GameClock.S.serverTime.Date);
        if (lastRefreshTime <= lastGivenDay) return false;
        lastGivenDay = lastRefreshTime;
        return true;
    }

    public override void RefreshDataByDay()
    {
        dailyRedPointList.Clear();
        freeRewardCount = Changed(FreeRewardsADay);
    }
}
