using ZendaFramework;

namespace Cardwise.Server;

/// <summary>
/// Where the server is and what it shares with the game: the settings file's section "server", one for each kind of build.
/// The keys are never logged.
/// </summary>
public sealed class ServerAccess
{
    /// <summary>The header in which a player shows his token.</summary>
    public const string TokenHeader = "X-Player-Token";

    private const string SignName = "sign";

    private static readonly Lazy<Dictionary<AppConfig.APP_MODE, ServerAccess>> All =
        new(() => Settings.Section<Dictionary<AppConfig.APP_MODE, ServerAccess>>("server"));

    public static ServerAccess Current => All.Value.GetValueOrDefault(AppConfig.S.appMode) ?? new ServerAccess();

    /// <summary>Scheme and host without a "/" at the end; empty for the server inside the program.</summary>
    public string Address { get; set => field = CheckAddress(value); } = "";

    /// <summary>Signs requests.</summary>
    public string UrlKey { get; set; } = "";

    /// <summary>Opens texts that the server enciphers.</summary>
    public string EncryptKey { get; set; } = "";

    /// <summary>The initialisation vector of enciphered levels.</summary>
    public string LevelIv { get; set; } = "";

    /// <summary>Reads the section now, for a program that wants to know at its start whether it can.</summary>
    public static void Prepare() => _ = All.Value;

    /// <summary>An address that no request could be sent to is refused when the settings are read.</summary>
    internal static string CheckAddress(string address) =>
        address == "" || (Uri.TryCreate(address, UriKind.Absolute, out var parts) && (parts.Scheme == Uri.UriSchemeHttp || parts.Scheme == Uri.UriSchemeHttps))
            ? address
            : throw new ArgumentException("An address begins with http:// or https://.", nameof(address));

    /// <summary>What proves that the parameters of a request come from the game: a digest of them, by name, and the key.</summary>
    public string GetSign(IEnumerable<KeyValuePair<string, string>> parameters)
    {
        var sorted = parameters.Where(pair => pair.Key != SignName).OrderBy(pair => pair.Key, StringComparer.InvariantCulture);
        return EncryptUtil.Md532(string.Join('&', sorted.Select(pair => $"{pair.Key}={pair.Value}")) + UrlKey).ToLowerInvariant();
    }
}
