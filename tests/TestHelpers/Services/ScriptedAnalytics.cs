namespace MainGame.Tests;

/// <summary>The main analytics service, which gets ready when the test says so and keeps what it hears.</summary>
public sealed class ScriptedAnalytics : IAnalytics
{
    /// <summary>Null makes it ready; a text is what it lacks.</summary>
    public Task<string?> Check { get; set; } = Task.FromResult<string?>(null);

    public List<(string Name, KeyValuePair<string, object?>[] Parameters)> Events { get; } = [];

    /// <summary>The events as "name key=value, key=value", without the player's id.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>Takes the place of the present one, before the start or in a running game.</summary>
    public static ScriptedAnalytics Install() => (ScriptedAnalytics)(OutsideServices.Analytics = new ScriptedAnalytics());

    public Task<string?> CheckDependencies(bool isVerbose) => Check;

    public void LogEvent(string name, KeyValuePair<string, object?>[] parameters)
    {
        Events.Add((name, parameters));
        var pairs = parameters.Where(pair => pair.Key != "player_id").Select(pair => FormattableString.Invariant($"{pair.Key}={pair.Value}"));
        Heard.Add($"{name} {string.Join(", ", pairs)}".TrimEnd());
    }
}
