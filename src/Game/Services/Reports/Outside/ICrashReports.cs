namespace MainGame;

/// <summary>Collects the failures that the game has survived, and notes that help to understand them.</summary>
public interface ICrashReports
{
    void LogException(Exception exception);

    void Log(string message);
}
