namespace MainGame;

/// <summary>Ready at once; its events go to the <see cref="EventFile"/>.</summary>
public sealed class FileAnalytics : IAnalytics
{
    public const string Service = "analytics";

    public Task<string?> CheckDependencies(bool isVerbose) => Task.FromResult<string?>(null);

    public void LogEvent(string name, KeyValuePair<string, object?>[] parameters) => EventFile.S.Write(Service, name, parameters);
}
