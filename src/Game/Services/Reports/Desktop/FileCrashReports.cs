namespace MainGame;

/// <summary>Failures go to the <see cref="EventFile"/>, between the events that led to them.</summary>
public sealed class FileCrashReports : ICrashReports
{
    public const string Service = "crashes";

    public void LogException(Exception exception) => Write("exception", exception.ToString());

    public void Log(string message) => Write("note", message);

    private static void Write(string name, string text) => EventFile.S.Write(Service, name, KeyValuePair.Create("text", (object?)text));
}
