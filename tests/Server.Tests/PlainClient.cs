/*
 * Sends signed requests through an HttpClient and hands back the result member of the reply. The
 * request methods all go through Send, which adds the player to the query and the token to the
 * headers where they are given. No player is kept here: Register returns id and token, and the
 * caller passes them on to PushProfile, so several tasks can share one client.
 */
using System.Net.Http.Json;
using System.Text.Json;
using MainGame;

namespace Cardwise.Server.Tests;

/// <summary>Signs as the game does, but needs no engine, so that many can ask at once. Whatever is no success throws.</summary>
public sealed class PlainClient(HttpMessageHandler way, string address) : IDisposable
{
    /// <summary>
    /// The HttpClient disposes the handler with itself, so whoever passes one in cannot use it
    /// after this client is disposed.
    /// </summary>
    private readonly HttpClient client = new(way) { BaseAddress = new Uri(address) };

    public PlainClient(string address)
        : this(new SocketsHttpHandler(), address)
    {
    }

    public Task AskTime() => Send(HttpMethod.Get, "/api/common/timestamp/", null);

    public async Task<(string Id, string Token)> Register(string deviceId)
    {
        // There is no id before the registration, so this goes without a player in the query.
        var result = await Send(HttpMethod.Post, "/api/user/account/deviceid/", null, new { deviceId, platform = 1 });
        return (result.GetProperty("userId").GetString()!, result.GetProperty("token").GetString()!);
    }

    public Task PushProfile((string Id, string Token) player, string userinfo) =>
        Send(HttpMethod.Post, "/api/user/userinfo/", player.Id, new { userid = player.Id, userinfo, wordDictionary = "{}" }, player.Token);

    public async Task<string> ReadProfile(string player) =>
        (await Send(HttpMethod.Get, "/api/user/userinfo_v2/", player)).GetProperty("userinfo").GetString()!;

    public void Dispose() => client.Dispose();

    /// <summary>Bodies go in chunks, without a length.</summary>
    private async Task<JsonElement> Send(HttpMethod method, string path, string? player, object? body = null, string? token = null)
    {
        var url = MirthNetHelper.GetRequestUrl(path, player == null ? null : new() { ["userid"] = player, ["func"] = "pushuserinfo" });
        using var request = new HttpRequestMessage(method, url) { Content = body == null ? null : JsonContent.Create(body) };
        if (token != null) request.Headers.Add(ServerAccess.TokenHeader, token);
        using var response = await client.SendAsync(request);
        // A bad HTTP status throws HttpRequestException here, while a good status with another
        // code in the body throws InvalidDataException below. Callers that wait for a server to
        // die rely on the difference.
        var reply = await response.EnsureSuccessStatusCode().Content.ReadFromJsonAsync<JsonElement>();
        return reply.GetProperty("code").GetInt32() == Reply.Success ? reply.GetProperty("result") : throw new InvalidDataException(reply.ToString());
    }
}
