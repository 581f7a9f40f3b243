namespace Cardwise.Host;

public enum HostLogLevel { Info, Warning, Error }

/// <summary>
/// The engine's own log. It is never filtered: what is written here is worth reading.
/// Everything goes to <see cref="Written"/>; a program without a listener prints to standard error.
/// </summary>
public static class HostLog
{
    public static event Action<HostLogLevel, string>? Written;

    /// <summary>Tells of each error besides, wherever it is written to. Any thread may raise it.</summary>
    public static event Action<string>? ErrorLogged;

    /// <summary>Opens the console on another thread. Later in the start that would have to wait until the graphics driver is loaded.</summary>
    internal static void Prepare() => Task.Run(() => Console.Error.Write(""));

    public static void Info(string text) => Write(HostLogLevel.Info, text);

    public static void Warning(string text) => Write(HostLogLevel.Warning, text);

    public static void Error(string text) => Write(HostLogLevel.Error, text);

    /// <summary>Logs an exception that was caught at a boundary: <paramref name="where"/> says what was being done.</summary>
    public static void Error(string where, Exception exception) => Write(HostLogLevel.Error, $"{where}: {exception}");

    private static void Write(HostLogLevel level, string text)
    {
        if (Written is { } listeners) listeners(level, text);
        else Console.Error.WriteLine($"[{level}] {text}");
        if (level == HostLogLevel.Error) ErrorLogged?.Invoke(text);
    }
}
