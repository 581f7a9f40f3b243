using ZendaFramework;

namespace MainGame;

/// <summary>
/// The times in the save that something is counted from or waits for. A clock that goes back may have run ahead: then nothing began
/// later than now, and no wait is longer than it can last. Or it had been right and is behind for a while: when it returns, all of them
/// are what they were, and what has begun meanwhile is as old as it was.
/// </summary>
public static partial class SavedTimes
{
    /// <summary>Less is a slow frame, or an answer of the server.</summary>
    private const double LeastSeconds = 2;

    private static GameData Player => Data<GameData>();

    /// <summary>To be called before anybody reads a clock that may have been set.</summary>
    public static void Follow() => PutRight(LeastSeconds);

    /// <summary>Also for records that have just come from elsewhere.</summary>
    public static void PutRight() => PutRight(0);

    private static void PutRight(double leastSeconds)
    {
        var (device, server) = (DateHelper.GetUTCDateTimeFromStampMil(DateHelper.GetNowTimeStampMil()), GameClock.S.GetServerFixTime(0));
        var (deviceSeen, serverSeen) = (Player.deviceClockSeen, Player.serverClockSeen);
        (Player.deviceClockSeen, Player.serverClockSeen) = (device, server);
        if (Math.Abs((device - deviceSeen).TotalSeconds) >= leastSeconds) PutRight(deviceSeen, device, Player.deviceClockSetbacks, GetDeviceTimes);
        if (Math.Abs((server - serverSeen).TotalSeconds) >= leastSeconds) PutRight(serverSeen, server, Player.serverClockSetbacks, GetServerTimes);
    }

    private static void PutRight(DateTime seen, DateTime now, List<ClockSetback> setbacks, Func<IEnumerable<SavedTime>> getTimes)
    {
        var leap = (now - seen).TotalSeconds;
        if (setbacks.RemoveAll(setback => seen > setback.end) > 0) Player.SetDataDirty();
        // Most of the way is enough: a clock set by hand may lack a minute, and may come back in two steps.
        while (setbacks.LastOrDefault() is { } last && leap * 2 >= last.seconds)
        {
            foreach (var time in getTimes()) time.Return(last);
            leap -= last.seconds;
            setbacks.Remove(last);
            Player.SetDataDirty();
        }
        var setback = new ClockSetback { seconds = -leap, end = now.AddSeconds(-leap).AddDays(1) };
        foreach (var time in getTimes()) time.GoBack(setback);
        if (leap > -LeastSeconds) return;
        setbacks.Add(setback);
        Player.SetDataDirty();
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
