using System.Globalization;
using System.Text;
using Cardwise.Host;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>Signed requests to the game's own server.</summary>
public static partial class MirthNetHelper
{
    /// <summary>The code of a reply that says yes.</summary>
    public const int Success = 200;

    public static string remoteUrl => ServerAccess.Current.Address;

    public static string urlKey => ServerAccess.Current.UrlKey;

    public static string encryptKey => ServerAccess.Current.EncryptKey;

    /// <summary>
    /// What reads and writes requests is compiled when it is first used. This does it on another thread, so that the game need
    /// not wait for it.
    /// </summary>
    public static void Prepare() => Task.Run(() =>
        JsonHelper.ToObject<Respond<Dictionary<string, string>>>(JsonHelper.ToJson(new Respond<object> { result = new { a = "b" } })));

    /// <param name="api">A path such as "/api/common/timestamp/".</param>
    /// <param name="param">Its parameters. "timestamp" and "app_ver" are there already, and setting them throws.</param>
    public static string GetRequestUrl(string api, Dictionary<string, object?>? param)
    {
        OrderedDictionary<string, string> pairs = new()
        {
            ["timestamp"] = RequestClock.S.Milliseconds.ToString(CultureInfo.InvariantCulture),
            ["app_ver"] = Device.Version,
        };
        foreach (var (key, value) in param ?? []) pairs.Add(key, Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
        var query = string.Join('&', pairs.Select(pair => $"{pair.Key}={Uri.EscapeDataString(pair.Value)}"));
        return $"{remoteUrl}{api}?{query}&sign={ServerAccess.Current.GetSign(pairs)}";
    }

    public static HTTPRequest CreatGetRequest(string url, Action<HTTPRequest, HTTPResponse?>? callback = null) =>
        new(HttpMethod.Get, url, callback);

    /// <param name="param">The members of the JSON object that is sent. Without any there is no body.</param>
    public static HTTPRequest CreatPostRequest(
        string url, Dictionary<string, object?>? param, Action<HTTPRequest, HTTPResponse?>? callback = null) =>
        WithBody(new HTTPRequest(HttpMethod.Post, url, callback), param);

    public static HTTPRequest CreatePutRequest(
        string url, Dictionary<string, object?>? param, Action<HTTPRequest, HTTPResponse?>? callback = null) =>
        WithBody(new HTTPRequest(HttpMethod.Put, url, callback), param);

    /// <summary>
    /// Asks for the server's time and calls back with it, local and UTC. Without an answer the task ends all the same. Its seconds count
    /// until 2106, and whatever is no date is no answer.
    /// </summary>
    public static Task GetServerTime(Action<DateTime, DateTime> callback) =>
        CreatGetRequest(GetRequestUrl("/api/common/timestamp/", null), (_, response) =>
        {
            if (response is not { IsSuccess: true } || response.Read<Dictionary<string, uint>>() is not { code: Success, result: { } result }) return;
            if (!result.TryGetValue("timestamp", out var seconds)) return;
            RequestClock.S.Set(seconds);
            callback(DateHelper.GetLocalZoneDateTimeFromStampSec(seconds), DateHelper.GetUTCZoneDateTimeFromStampSec(seconds));
        }).Send();

    private static HTTPRequest WithBody(HTTPRequest request, Dictionary<string, object?>? param)
    {
        if (param is not { Count: > 0 }) return request;
        request.Body = Encoding.UTF8.GetBytes(JsonHelper.ToJson(param));
        request.ContentType = "application/json; charset=utf-8";
        return request;
    }
}
