namespace MainGame;

/// <summary>Texts by key that can be changed without a new version of the game.</summary>
public interface IRemoteValues
{
    /// <summary>Gets the newest values, unless those at hand are younger than the span. They do not count yet.</summary>
    Task Fetch(TimeSpan cacheExpiration);

    /// <summary>What was fetched counts from now on.</summary>
    Task Activate();

    /// <summary>Empty for a key without a value.</summary>
    string GetText(string key);
}
