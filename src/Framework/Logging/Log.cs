/*
 * Filters messages by flag and passes them to the host's log as information, warning or error. The
 * method decides the severity and the flag only decides whether the line is written, so the two
 * can be combined freely. The other methods end in these, which share IsOn for the check and Text
 * for the conversion.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The game's diagnostics. A message is written only when <see cref="CurLogFlag"/> holds one of its flags.</summary>
public static partial class Log
{
    public const string GAME_SDK = nameof(GAME_SDK);
    public const string GAME_NET = nameof(GAME_NET);
    public const string GAME_NORMAL = nameof(GAME_NORMAL);

    /// <summary>
    /// The sum is 7. Changing it takes effect with the next message, as the field is read on each
    /// call.
    /// </summary>
    public static LogFlag CurLogFlag = LogFlag.Normal | LogFlag.Warning | LogFlag.Error;

    public static void i(object? message, LogFlag flag = LogFlag.Normal)
    {
        if (IsOn(flag)) HostLog.Info(Text(message));
    }

    public static void w(object? message, LogFlag flag = LogFlag.Warning)
    {
        if (IsOn(flag)) HostLog.Warning(Text(message));
    }

    public static void e(object? message, LogFlag flag = LogFlag.Error)
    {
        if (IsOn(flag)) HostLog.Error(Text(message));
    }

    /// <summary>
    /// Overloads go by the declared type: an exception held in an object variable takes the method
    /// above and is judged by Error instead of Exception.
    /// </summary>
    public static void e(Exception exception, LogFlag flag = LogFlag.Exception)
    {
        if (IsOn(flag)) HostLog.Error(exception.ToString());
    }

    public static void logError(object? message, LogFlag flag = LogFlag.Normal) => e(message, flag);

    /// <summary>
    /// The format is filled in only when the flag is on, so a dropped message costs no formatting.
    /// </summary>
    public static void LogErrorFormat(string format, LogFlag flag, params object?[] args)
    {
        if (IsOn(flag)) HostLog.Error(string.Format(System.Globalization.CultureInfo.InvariantCulture, format, args));
    }

    public static void log(object? message, LogFlag flag = LogFlag.Normal) => i(message, flag);

    /// <summary>Writes the message in a colour of six hexadecimal digits.</summary>
    public static void log(object? message, string color, LogFlag flag = LogFlag.Normal)
    {
        if (IsOn(flag)) HostLog.Info(AddColor(message, color));
    }

    public static string AddColor(object? message, string color) => $"<color=#{color}>{Text(message)}</color>";

    /// <summary>
    /// One shared bit is enough: SDK | Error is 68, and 68 &amp; 7 leaves 4, so it is written.
    /// </summary>
    private static bool IsOn(LogFlag flag) => (flag & CurLogFlag) != 0;

    private static string Text(object? message) => message?.ToString() ?? "";
}
