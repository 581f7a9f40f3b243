/*
 * Answers each time from DateHelper on demand and keeps no state; DCServerTime is simply
 * GetServerFixTime with zero hours added.
 */
using ZendaFramework;

namespace MainGame;

public sealed class DeviceClock : IGameClock
{
    public DateTime serverTime => DateHelper.GetNow();

    public DateTime DCServerTime => GetServerFixTime(0);

    public DateTime GetServerFixTime(int hours) =>
        DateHelper.GetUTCZoneDateTimeFromStampSec(DateHelper.GetNowTimeStampSec()).AddHours(hours);
}
