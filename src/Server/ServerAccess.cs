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

    private static readonly Dictionary<AppConfig.APP_MODE, ServerAccess> All =
        Settings.Section<Dictionary<AppConfig.APP_MODE, ServerAccess>>("server");

    public static ServerAccess Current => All.GetValueOrDefault(AppConfig.S.appMode) ?? new ServerAccess();

    /// <summary>Scheme and host without a "/" at the end; empty for the server inside the program.</summary>
    public string Address { get; set; } = "";

    /// <summary>Signs requests.</summary>
    public string UrlKey { get; set; } = "";

    /// <summary>Opens texts that the server enciphers.</summary>
    public string EncryptKey { get; set; } = "";

    /// <summary>The initialisation vector of enciphered levels.</summary>
    public string LevelIv { get; set; } = "";

    /// <summary>What proves that the parameters of a request come from the game: a digest of them, by name, and the key.</summary>
    public string GetSign(IEnumerable<KeyValuePair<string, string>> parameters)
    {
        var sorted = parameters.Where(pair => pair.Key != SignName).OrderBy(pair => pair.Key, StringComparer.InvariantCulture);
        return EncryptUtil.Md532(string.Join('&', sorted.Select(pair => $"{pair.Key}={pair.Value}")) + UrlKey).ToLowerInvariant();
    }
}
