using ZendaFramework;

namespace MainGame;

/// <summary>
/// The device's clock, put right by the server's last answer: the server refuses a stamp that is a day off. Unlike the
/// <see cref="ServerClock"/> it is right at once when the machine wakes, and testers' tools leave it alone.
/// </summary>
public sealed class RequestClock : TSingleton<RequestClock>
{
    private long secondsBehind;

    /// <summary>Unix time.</summary>
    public long Milliseconds => DateHelper.GetNowTimeStampMil() + secondsBehind * 1000;

    public void Set(long serverSeconds) => secondsBehind = serverSeconds - DateHelper.GetNowTimeStampSec();
}
