namespace ZendaFramework;

public static partial class DateHelper
{
    private const int Minute = 60;
    private const int Hour = 60 * Minute;
    private const int Day = 24 * Hour;

    /// <summary>The two largest units: "1d 3h", "3h 5m" or "5m 7s".</summary>
    public static string FormatLeftTimeTwo(int seconds) => FormatLeftTimeTwo(seconds, unit => unit);

    public static string FormatLeftTimeTwo(float seconds) => FormatLeftTimeTwo((int)MathF.Floor(seconds));

    /// <summary>The two largest units, their letters in a colour of six hexadecimal digits.</summary>
    public static string FormatLeftTimeTwo(int seconds, string color) =>
        FormatLeftTimeTwo(seconds, unit => $"<color=#{color}>{unit}</color>");

    /// <summary>Hours and minutes, or minutes alone when there is no full hour.</summary>
    public static string FormatLeftTimeShort(int seconds) => seconds switch
    {
        < 1 => "0m",
        < Hour => $"{seconds / Minute}m",
        _ => $"{seconds / Hour}h {seconds % Hour / Minute}m",
    };

    public static string FormatLeftTimeMinutesSeconds(int seconds) => $"{seconds / Minute}m {seconds % Minute}s";

    public static string FormatMinutesAndSeconds(int seconds) => $"{seconds / Minute}:{seconds % Minute:D2}";

    /// <summary>Every unit from the largest down to seconds.</summary>
    public static string FormatLeftTimeLong(int seconds)
    {
        var text = $"{seconds % Hour / Minute}min {seconds % Minute}s";
        if (seconds >= Hour) text = $"{seconds % Day / Hour}hr {text}";
        return seconds >= Day ? $"{seconds / Day}d {text}" : text;
    }

    /// <summary>A clock face of two digits a unit; without the hours it shows the minutes of the hour.</summary>
    public static string FormatLeftTime(int seconds, bool showHour)
    {
        var text = $"{seconds % Hour / Minute:D2}:{seconds % Minute:D2}";
        return showHour ? $"{seconds / Hour:D2}:{text}" : text;
    }

    private static string FormatLeftTimeTwo(int seconds, Func<string, string> unit) => seconds switch
    {
        >= Day => $"{seconds / Day}{unit("d")} {seconds % Day / Hour}{unit("h")}",
        >= Hour => $"{seconds / Hour}{unit("h")} {seconds % Hour / Minute}{unit("m")}",
        _ => $"{seconds / Minute}{unit("m")} {seconds % Minute}{unit("s")}",
    };
}
