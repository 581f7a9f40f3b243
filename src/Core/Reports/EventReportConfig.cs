namespace MainGame;

/// <summary>One row of the file that says which analytics services a build uses.</summary>
/// <param name="appId">What the service knows the game by. It is never logged.</param>
public sealed record EventReportConfig(bool enable, string platformName, string appId)
{
    /// <summary>Null for a name that is no service's.</summary>
    public EventPlatform? platform => Enum.GetNames<EventPlatform>().Contains(platformName) ? Enum.Parse<EventPlatform>(platformName) : null;
}
