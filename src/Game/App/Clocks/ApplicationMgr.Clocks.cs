using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The server's time, and what happens when the window is minimised and comes back.</remarks>
public sealed partial class ApplicationMgr
{
    private readonly ServerClock clock = new();

    /// <summary>Begins a new day for all records when the date has changed, and tells everybody.</summary>
    public static void CheckNewDay()
    {
        if (SaveDataMgr.S.TryBeginNewDay()) EnumEventSystem.S.Send(EventID.NewDayByLocal);
    }

    /// <summary>Asks the server for its time. Without an answer the clocks go on as they did.</summary>
    private Task GetServerTime() => MirthNetHelper.GetServerTime((_, utcTime) => clock.SetServerTime(utcTime));

    private void OnPause(bool paused)
    {
        if (paused) EnumEventSystem.S.Send(EventID.OnApplicationPause);
        else Continue().Forget();
    }

    private async Task Continue()
    {
        Log.i("app back sync server time");
        var answer = GetServerTime();
        EnumEventSystem.S.Send(EventID.OnApplicationContinue);
        await Wait.Until(() => answer.IsCompleted, ServerPatience, Node);
        CheckNewDay();
    }
}
