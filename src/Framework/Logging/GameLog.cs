/*
 * Puts a bracketed area tag before a message and hands it to the coloured Log.log, so these lines
 * reach the host as information whatever flag they carry. The public methods only pick tag and
 * colour; Write does the check and builds the text. The flag defaults to Normal, which Log's
 * initial mask lets through.
 */
namespace ZendaFramework;

/// <summary>Log lines that carry the tag of their game area.</summary>
public static class GameLog
{
    public static void log_InGame(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("局内", message, flag);

    public static void log_DC(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("DC", message, flag, LogColor.Yellow);

    public static void log_Home(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("主页", message, flag);

    public static void log_GamePanel(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("游戏页", message, flag);

    /// <summary>
    /// The tag is the name of the enum value, so it follows the card that is passed in.
    /// </summary>
    public static void log_Card(object? message, Enum cardType, Log.LogFlag flag = Log.LogFlag.Normal) =>
        Write(cardType.ToString(), message, flag);

    public static void log_Egg(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("复活节", message, flag);

    public static void log_Notification(object? message, Log.LogFlag flag = Log.LogFlag.Normal) =>
        Write("推送", message, flag, LogColor.Yellow);

    public static void log_Book(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("书架", message, flag);

    public static void log_SaveBack(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("存档回传", message, flag);

    public static void log_Share(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("分享", message, flag);

    public static void log_FB(object? message, Log.LogFlag flag = Log.LogFlag.Normal) => Write("FB", message, flag, LogColor.Cyan);

    private static void Write(string area, object? message, Log.LogFlag flag, string color = LogColor.White)
    {
        // Log.log checks the same flag again; asking here first saves building the string for a
        // line that would be dropped.
        if (Log.CurLogFlag.IsHasFlag(flag)) Log.log($"[{area}]{message}", color, flag);
    }
}
