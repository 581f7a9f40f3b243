namespace ZendaFramework;

/// <summary>How long ago the game was installed, and a few fixed facts of the build.</summary>
public static class GameUtility
{
    /// <summary>Unix milliseconds of the installation; the player's record provides them.</summary>
    public static Func<long> InstallTimeStamp { get; set; } = DateHelper.GetNowTimeStampMil;

    public static double GetHoursFromInstall => (DateHelper.GetNowTimeStampMil() - InstallTimeStamp()) / 3_600_000.0;

    private static int DaysFromInstall =>
        (DateHelper.GetToday() - DateHelper.GetLocalZoneDateTimeFromStampMil(InstallTimeStamp()).Date).Days;

    public static bool IsIn24Hours() => GetHoursFromInstall is >= 0 and <= 24;

    public static bool IsFirstDay() => DaysFromInstall == 0;

    /// <summary>The local day of the installation and the two after it.</summary>
    public static bool IsIn2Days() => DaysFromInstall is >= 0 and <= 2;

    /// <summary>The local day of the installation and the three after it.</summary>
    public static bool IsIn3Days() => DaysFromInstall is >= 0 and <= 3;

    /// <summary>Today if it is that weekday, else the next date that is.</summary>
    public static DateTime GetNextDayOfWeek(DayOfWeek dow) => GetNextDayOfWeek(dow, DateHelper.GetToday());

    public static DateTime GetNextDayOfWeek(DayOfWeek dow, DateTime today) => today.AddDays((dow - today.DayOfWeek + 7) % 7);

    public static bool IsTestVibrate() => true;

    public static int GetVersionCode() => AndroidNativeHelper.S.GetAppVersionCode();

    /// <summary>What the game server calls this platform.</summary>
    public static string GetPlatform() => "1";
}
