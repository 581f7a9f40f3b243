using System.Text.Json;
using Cardwise.Host;

namespace MainGame;

/// <summary>One row of the file that says which analytics services a build uses.</summary>
/// <param name="appId">What the service knows the game by. It is never logged.</param>
public sealed record EventReportConfig(bool enable, string platformName, string appId)
{
    /// <summary>Null for a name that is no service's.</summary>
    public EventPlatform? platform => Enum.IsDefined(typeof(EventPlatform), platformName) ? Enum.Parse<EventPlatform>(platformName) : null;

    /// <summary>The rows of a file in the package, named without its ending; null when it cannot be read.</summary>
    /// <remarks>By hand, because the start waits for it and a serialiser is slow to get going.</remarks>
    public static List<EventReportConfig>? Read(string configFile)
    {
        try
        {
            return [.. JsonElement.Parse(File.ReadAllBytes(PackageFolder.Combine(configFile + ".json"))).EnumerateArray().Select(ReadRow)];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    private static EventReportConfig ReadRow(JsonElement row)
    {
        return new(row.TryGetProperty(nameof(enable), out var isOn) && isOn.GetBoolean(), Text(nameof(platformName)), Text(nameof(appId)));

        string Text(string name) => row.TryGetProperty(name, out var value) ? value.ToString() : "";
    }
}
