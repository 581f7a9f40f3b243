using ZendaFramework;

namespace MainGame;

/// <summary>What comes again and again while the game runs: new days, free restarts that are forgotten after an hour, the player's summary.</summary>
public sealed class HourlyTriggerSystem : ISystem
{
    private const float HourCheckSeconds = 0.3f;
    private const float RestartCheckSeconds = 10;
    private const float SummarySeconds = 300;

    private int currentHour;
    private int[] timers = [];

    public void OnInit()
    {
        currentHour = DateHelper.GetNow().Hour;
        ForgetRestarts();
        timers =
        [
            Timer.S.Post2Scale(_ => CheckHour(), HourCheckSeconds, -1),
            Timer.S.Post2Scale(_ => ForgetRestarts(), RestartCheckSeconds, -1),
            Timer.S.Post2Scale(_ => this.GetSystem<ProfileSystem>().TryPushUserInfo(), SummarySeconds, -1),
        ];
    }

    public void OnDeinit()
    {
        foreach (var timer in timers) Timer.S.Cancel(timer);
    }

    /// <summary>The server's midnight may lie at any hour of the device, so every hour may begin a new day.</summary>
    private void CheckHour()
    {
        var hour = DateHelper.GetNow().Hour;
        if (hour == currentHour) return;
        currentHour = hour;
        ApplicationMgr.CheckNewDay();
    }

    private static void ForgetRestarts()
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        if (DateHelper.GetNow() - levels.lastAddFreeTime >= TimeSpan.FromHours(1)) levels.ClearLastAddFreeTime();
    }
}
