using System.Globalization;
using System.Net;
using System.Net.Http.Json;
using System.Text.Json;
using Cardwise.Server;
using MainGame;

namespace Cardwise.Strangers;

/// <summary>Signs as the game does, but needs no engine, so that many can ask at once. Whatever is no success throws.</summary>
public sealed class PlainClient(HttpMessageHandler way, string address) : IDisposable
{
    private static readonly Dictionary<string, object?> Challenge = new() { ["language"] = "en", ["platform"] = "1", ["partition"] = "0", ["date"] = "" };

    private readonly HttpClient client = new(way) { BaseAddress = new Uri(address) };

    public PlainClient(string address)
        : this(new SocketsHttpHandler(), address)
    {
    }

    public Task AskTime() => Send(HttpMethod.Get, "/api/common/timestamp/");

    public async Task<(string Id, string Token)> Register(string deviceId)
    {
        var result = await Send(HttpMethod.Post, "/api/user/account/deviceid/", body: new { deviceId, platform = 1 });
        return (result.GetProperty("userId").GetString()!, result.GetProperty("token").GetString()!);
    }

    public Task PushProfile((string Id, string Token) player, string userinfo) => Send(
        HttpMethod.Post, "/api/user/userinfo/", Profile(player.Id), new { userid = player.Id, userinfo, wordDictionary = "{}" }, player.Token);

    public async Task<string> ReadProfile(string player) =>
        (await Send(HttpMethod.Get, "/api/user/userinfo_v2/", Profile(player))).GetProperty("userinfo").GetString()!;

    /// <summary>The ranking of today's challenge, as this player sees it.</summary>
    public Task<JsonElement> ReadRanking(string player) =>
        Send(HttpMethod.Get, "/api/game/daily_challenge/ranking/pull_v2/", new(Challenge) { ["userID"] = player });

    /// <summary>Enters a score into today's ranking.</summary>
    public async Task PushScore((string Id, string Token) player, int score, string pictureAddress = "")
    {
        var date = (await ReadRanking(player.Id)).GetProperty("rankingInfo").GetProperty("date").GetString()!;
        var (userID, text) = (player.Id, score.ToString(CultureInfo.InvariantCulture));
        var query = new Dictionary<string, object?> { [nameof(userID)] = userID, [nameof(score)] = text, [nameof(date)] = date, ["func"] = "pushuserrank" };
        await Send(
            HttpMethod.Post, "/api/game/daily_challenge/ranking/push/", query,
            new { userID, score, date, userName = "Ann", avatarId = 999, avatarUrl = pictureAddress, avatarBoard = 0, avatarBG = 0 }, player.Token);
    }

    /// <summary>The account's access token.</summary>
    public async Task<string> Enter(string name, string password, bool isNew = false) =>
        (await Send(HttpMethod.Post, "/api/user/account/password/", body: new { name, password, isNew = isNew ? 1 : 0 })).GetProperty("accessToken").GetString()!;

    /// <summary>Stores the copy of a player who has no account.</summary>
    public async Task PutCopy((string Id, string Token) player, byte[] copy)
    {
        var place = await Send(HttpMethod.Get, "/api/user/data-archive/uploads-pre/", new() { ["user"] = player.Id }, token: player.Token);
        using var response = await client.PutAsync(place.GetProperty("url").GetString(), new ByteArrayContent(copy));
        response.EnsureSuccessStatusCode();
    }

    /// <summary>Makes an account and gives the address at which its copy is put.</summary>
    public async Task<string> MakeAccountWithPlace(string name)
    {
        var account = await Send(HttpMethod.Post, "/api/user/account/password/", body: new { name, password = "open sesame", isNew = 1 });
        var (userid, fbid, access_token) = ("100000000", account.GetProperty("accountId"), account.GetProperty("accessToken"));
        var login = await Send(HttpMethod.Post, "/api/user/login/facebook/", new() { [nameof(userid)] = userid }, new { userid, fbid, access_token });
        var place = await Send(HttpMethod.Get, "/api/user/user-archive/uploads-pre/", bearer: login.GetProperty("token").GetString());
        return place.GetProperty("presigned_url").GetString()!;
    }

    /// <summary>False when the server has no room for it.</summary>
    public async Task<bool> TryPut(string place, byte[] copy)
    {
        using var response = await client.PutAsync(place, new ByteArrayContent(copy));
        return response.StatusCode != HttpStatusCode.InsufficientStorage && response.EnsureSuccessStatusCode().IsSuccessStatusCode;
    }

    public void Dispose() => client.Dispose();

    private static Dictionary<string, object?> Profile(string player) => new() { ["userid"] = player, ["func"] = "pushuserinfo" };

    /// <summary>Bodies go in chunks, without a length.</summary>
    private async Task<JsonElement> Send(
        HttpMethod method, string path, Dictionary<string, object?>? query = null, object? body = null, string? token = null, string? bearer = null)
    {
        using var request = new HttpRequestMessage(method, MirthNetHelper.GetRequestUrl(path, query)) { Content = body == null ? null : JsonContent.Create(body) };
        if (token != null) request.Headers.Add(ServerAccess.TokenHeader, token);
        if (bearer != null) request.Headers.Add("Authorization", "Bearer " + bearer);
        using var response = await client.SendAsync(request);
        var reply = await response.EnsureSuccessStatusCode().Content.ReadFromJsonAsync<JsonElement>();
        var code = reply.GetProperty("code").GetInt32();
        return code == Reply.Success ? reply.GetProperty("result") : throw new HttpRequestException(reply.ToString(), null, (HttpStatusCode)code);
    }
}
