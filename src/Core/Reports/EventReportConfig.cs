using Cardwise.Host;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>One row of the file that says which analytics services a build uses.</summary>
/// <param name="appId">What the service knows the game by. It is never logged.</param>
public sealed record EventReportConfig(bool enable, string platformName, string appId)
{
    /// <summary>Null for a name that is no service's.</summary>
    public EventPlatform? platform => Enum.GetNames<EventPlatform>().Contains(platformName) ? Enum.Parse<EventPlatform>(platformName) : null;

    /// <summary>The rows of a file in the package, named without its ending; null when it cannot be read.</summary>
    public static List<EventReportConfig>? Read(string configFile)
    {
        try
        {
            return JsonConvert.DeserializeObject<List<EventReportConfig>>(File.ReadAllText(PackageFolder.Combine(configFile + ".json")));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }
}
