/*
 * Shortcuts that tie a message to a subsystem's flag or to a colour, and leave the check and the
 * writing to i, e and log. The subsystem flags are absent from the initial CurLogFlag, so those
 * lines stay silent until their flag is added. The colour shortcuts default to Normal and are
 * written from the start.
 */
namespace ZendaFramework;

public static partial class Log
{
    public static void Log_SDK(object? message) => i(message, LogFlag.SDK);

    /// <summary>
    /// Judged by SDK_ERROR alone: having SDK or Error in the mask does not let it through.
    /// </summary>
    public static void ErrorLog_SDK(object? message) => e(message, LogFlag.SDK_ERROR);

    public static void Log_Editor(object? message) => i(message, LogFlag.Editor);

    public static void Log_Android(object? message) => i(message, LogFlag.Android);

    public static void Log_Net(object? message) => i(message, LogFlag.Net);

    public static void ErrorLog_Net(object? message) => e(message, LogFlag.Net_ERROR);

    public static void Log_AD(object? message) => i(message, LogFlag.AD);

    public static void ErrorLog_AD(object? message) => e(message, LogFlag.AD_ERROR);

    public static void Log_FrameWork(object? message) => logGrey(message, LogFlag.Framework);

    public static void ErrorLog_FrameWork(object? message) => e(message, LogFlag.Framework_ERROR);

    public static void Log_Game(object? message) => i(message, LogFlag.Game);

    public static void ErrorLog_Game(object? message) => e(message, LogFlag.Game_ERROR);

    /// <summary>
    /// The caller may choose the colour here, but the flag is fixed.
    /// </summary>
    public static void Log_TextEvent(object? message, string color = LogColor.Black) => log(message, color, LogFlag.TextEvent);

    /// <summary>
    /// A colour is no severity: even red goes out through HostLog.Info, not as an error.
    /// </summary>
    public static void logRed(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Red, flag);

    public static void logGreen(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Green, flag);

    public static void logBlue(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Blue, flag);

    public static void logCyan(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Cyan, flag);

    public static void logMagenta(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Magenta, flag);

    public static void logYellow(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Yellow, flag);

    public static void logGrey(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Grey, flag);

    public static void logWhite(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.White, flag);

    public static void logBlack(object? message, LogFlag flag = LogFlag.Normal) => log(message, LogColor.Black, flag);
}
