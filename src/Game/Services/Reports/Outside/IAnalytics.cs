namespace MainGame;

/// <summary>The main analytics service. Crash reports and remote values start with it.</summary>
public interface IAnalytics
{
    /// <summary>Ends with null when the service can work on this machine, else with what it lacks.</summary>
    /// <param name="isVerbose">The service is to log what it does.</param>
    Task<string?> CheckDependencies(bool isVerbose);

    /// <param name="parameters">Each value is a text, a long or a double.</param>
    void LogEvent(string name, KeyValuePair<string, object?>[] parameters);
}
