using ZendaFramework;

namespace MainGame;

/// <summary>How long it is until something, in words. In the last second, and after it, a dash.</summary>
public static class Countdown
{
    public static string ToMidnight(DateTime now) => To(now.Date.AddDays(1), now);

    public static string To(DateTime end, DateTime now) => Of((end - now).TotalSeconds);

    public static string Of(double seconds) => seconds >= 1 ? DateHelper.FormatLeftTimeTwo((int)seconds) : "-";
}
