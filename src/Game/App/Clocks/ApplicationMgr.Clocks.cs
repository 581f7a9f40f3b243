using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The server's time, and what happens when the game has missed some: in a minimised window or a sleeping machine.</remarks>
public sealed partial class ApplicationMgr
{
    /// <summary>A machine that wakes often has no network yet.</summary>
    private const float AskAgainSeconds = 10;

    private readonly ServerClock clock = new();
    private readonly ClockJumps jumps = new();

    /// <summary>After a jump of the device's clock and until the server has answered: when it is asked next, by the frame clock.</summary>
    private float? askAt;

    /// <summary>Asks the server for its time. Without an answer the clocks go on as they did.</summary>
    private Task GetServerTime()
    {
        jumps.Forget();
        return MirthNetHelper.GetServerTime((_, utcTime) =>
        {
            askAt = null;
            clock.SetServerTime(utcTime);
            SavedTimes.Follow();
        });
    }

    private void WatchDeviceClock()
    {
        var now = Engine.Current.Clock.UnscaledTime;
        if (!(jumps.HasJumped() || now >= askAt)) return;
        askAt = now + AskAgainSeconds;
        CheckDayAfter(GetServerTime()).Forget();
    }

    private void OnPause(bool paused)
    {
        if (paused) EnumEventSystem.S.Send(EventID.OnApplicationPause);
        else Continue();
    }

    private void Continue()
    {
        Log.i("app back sync server time");
        var answer = GetServerTime();
        EnumEventSystem.S.Send(EventID.OnApplicationContinue);
        CheckDayAfter(answer).Forget();
    }

    private async Task CheckDayAfter(Task answer)
    {
        await Wait.Until(() => answer.IsCompleted, ServerPatience, Node);
        HourlyTriggerSystem.MethodForHour0();
    }
}
