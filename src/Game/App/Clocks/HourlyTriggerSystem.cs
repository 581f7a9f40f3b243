using ZendaFramework;

namespace MainGame;

/// <summary>What comes again and again while the game runs: new days, free restarts that are forgotten after an hour, the player's summary.</summary>
public sealed class HourlyTriggerSystem : ISystem
{
    private const float HourCheckSeconds = 0.3f;
    private const float RestartCheckSeconds = 10;
    private const float SummarySeconds = 300;

    private DateTime currentDay;
    private int[] timers = [];

    /// <summary>Begins a new day for all records when the date has changed, and tells everybody.</summary>
    public static void MethodForHour0()
    {
        if (SaveDataMgr.S.TryBeginNewDay()) EnumEventSystem.S.Send(EventID.NewDayByLocal);
    }

    public void OnInit()
    {
        currentDay = GameClock.S.serverTime.Date;
        TriggerMinMethods();
        timers =
        [
            Timer.S.Post2Scale(_ => TriggerHourlyMethods(), HourCheckSeconds, -1),
            Timer.S.Post2Scale(_ => TriggerMinMethods(), RestartCheckSeconds, -1),
            Timer.S.Post2Really(_ => PushSummary(), SummarySeconds, -1),
        ];
    }

    public void OnDeinit()
    {
        foreach (var timer in timers) Timer.S.Cancel(timer);
    }

    /// <summary>
    /// Midnight is the only hour with work. It is watched on the clock that the records go by: when the device reaches it,
    /// that one may still show yesterday.
    /// </summary>
    private void TriggerHourlyMethods()
    {
        var today = GameClock.S.serverTime.Date;
        if (today == currentDay) return;
        currentDay = today;
        MethodForHour0();
    }

    private static void TriggerMinMethods()
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        if (DateHelper.GetNow() - levels.lastAddFreeTime >= TimeSpan.FromHours(1)) levels.ClearLastAddFreeTime();
    }

    private void PushSummary() => this.GetSystem<ProfileSystem>().TryPushUserInfo();
}
