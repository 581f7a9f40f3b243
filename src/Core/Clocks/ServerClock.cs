using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Goes on from the server's last answer, whatever the player does to the device's clock. Until there is one it follows the device.
/// </summary>
public sealed class ServerClock : IGameClock
{
    private const int HoursBehind = 8;

    private readonly Clock frames = Engine.Current.Clock;
    private DateTime? answer;
    private float answered;

    public DateTime serverTime => answer == null ? DateHelper.GetNow() : DateHelper.GetLocalZoneDateTimeFromStampMil(DateHelper.GetTimeStampMil(Utc));

    /// <summary>The days of everything daily begin eight hours later than those of the server.</summary>
    public DateTime DCServerTime => answer == null ? Utc : Utc.AddHours(-HoursBehind);

    private DateTime Utc => answer?.AddSeconds(frames.UnscaledTime - answered) ?? DateTime.SpecifyKind(frames.UtcNow.UtcDateTime, DateTimeKind.Utc);

    public DateTime GetServerFixTime(int hours) => Utc.AddHours(hours);

    /// <summary>Takes over what the server says. With the debug tools the clocks stay with the device, which a tester can set.</summary>
    public void SetServerTime(DateTime utcTime)
    {
        if (AppConfig.S.debugToolMode == AppConfig.DebugTool_MODE.Open)
        {
            Log.i("use local time in test mode");
            return;
        }
        answer = utcTime;
        answered = frames.UnscaledTime;
        Log.i($"set server time:{answer:s}");
    }
}
