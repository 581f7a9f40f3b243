/*
 * Tests the client's side of the talk with the server: how addresses are built and signed, when a
 * server time is accepted, how waiting ends and how texts are encrypted. The tests that need
 * replies put a ScriptedServer into OutsideServices.Server, which answers from a function, and
 * step the host so that pending calls can finish.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ServerClientTests : PlayerTest
{
    /// <summary>Capitals and underscores have their places in an alphabet, not in a table of character codes.</summary>
    [Fact]
    public void An_address_carries_all_parameters_and_their_digest()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/x/", new() { ["userInfo"] = "a&b= c", ["userid"] = true, ["none"] = null, ["n"] = 1.5 });

        // The digest covers the unescaped values sorted by name regardless of capitals, so userid
        // comes before userInfo; the address keeps the given order and escapes the values.
        var text = $"app_ver={Device.Version}&n=1.5&none=&timestamp={DateHelper.GetNowTimeStampMil()}&userid=True&userInfo=a&b= c";
        var sign = EncryptUtil.Md532(text + MirthNetHelper.urlKey).ToLowerInvariant();
        Assert.Equal(
            $"/api/x/?timestamp={DateHelper.GetNowTimeStampMil()}&app_ver={Device.Version}&userInfo=a%26b%3D%20c&userid=True&none=&n=1.5&sign={sign}", url);
        // The helper adds timestamp itself, so a caller may not bring one.
        Assert.Throws<ArgumentException>(() => MirthNetHelper.GetRequestUrl("/api/x/", new() { ["timestamp"] = 1 }));
    }

    [Theory]
    [InlineData("""{"code":200,"result":{"timestamp":1754474400}}""", 200, true)]
    [InlineData("""{"code":200,"result":{"timestamp":1754474400}}""", 304, true)]
    [InlineData("""{"code":200,"result":{"timestamp":93754474400}}""", 200, false)]
    [InlineData("""{"code":200,"result":{}}""", 200, false)]
    [InlineData("""{"code":200}""", 200, false)]
    [InlineData("""{"code":500,"result":{"timestamp":1754474400}}""", 200, false)]
    [InlineData("""{"code":200,"result":{"timestamp":1754474400}}""", 500, false)]
    [InlineData("<html>", 200, false)]
    [InlineData(null, 0, false)]
    public void The_server_time_comes_whole_or_not_at_all(string? reply, int status, bool comes)
    {
        OutsideServices.Server = new ScriptedServer(_ => reply == null ? throw new HttpRequestException("unreachable") : ScriptedServer.Say(reply, status));
        List<DateTime> times = [];

        MirthNetHelper.GetServerTime((_, utc) => times.Add(utc)).Forget();
        Host.Step(5);

        // 1754474400 seconds after 1970 is 10:00 UTC on 6 August 2025. The refused 93754474400
        // would lie in the year 4940. A refused reply must not call back at all, hence the empty
        // list.
        Assert.Equal(comes ? [new DateTime(2025, 8, 6, 10, 0, 0)] : [], times);
    }

    [Fact]
    public void Waiting_ends_with_the_response_a_failure_or_the_time()
    {
        var silence = new TaskCompletionSource<HttpResponseMessage>();
        // Counts on across requests: the first one fails twice and gets its answer on the second
        // retry, call 3; the next one starts at call 4 and meets only failures.
        var asked = 0;
        OutsideServices.Server = new ScriptedServer(path => path switch
        {
            "/slow" => silence.Task,
            "/third" when ++asked == 3 => ScriptedServer.Say("yes"),
            _ => Task.FromException<HttpResponseMessage>(new HttpRequestException("unreachable")),
        });

        Assert.Equal("yes", Await(() => new HTTPRequest(HttpMethod.Get, "/third") { MaxRetries = 2 }.SendWithAwait(9)).DataAsText);
        var error = Assert.Throws<HttpRequestException>(() => Await(() => new HTTPRequest(HttpMethod.Get, "/third") { MaxRetries = 1 }.SendWithAwait(9)));
        Assert.Equal("HTTP request failed or timed out", error.Message);
        var slow = new HTTPRequest(HttpMethod.Get, "/slow");
        Assert.Equal("HTTP request exceeded timeout of 0.05s", Assert.Throws<TimeoutException>(() => Await(() => slow.SendWithAwait(0.05f))).Message);
        // The timeout has to abort the request too, not just stop the waiting.
        Assert.True(StepUntil(() => slow.State == HTTPRequestStates.Aborted));
    }

    [Fact]
    public void Server_texts_lose_their_padding()
    {
        const string Iv = "0123456789012345";
        var key = MirthNetHelper.encryptKey;

        var closed = MirthNetHelper.EncryptSeverString("Größe, 16 letters", key, Iv)!;

        // Lower case and a space between two hex pairs must not matter.
        Assert.Equal("Größe, 16 letters", MirthNetHelper.DecryptServerString(closed.ToLowerInvariant().Insert(2, " "), key, Iv)!.TrimEnd());
        // Sixteen characters give 64 hex digits, which are 32 bytes, so a full block of padding is
        // added.
        Assert.Equal(64, MirthNetHelper.EncryptSeverString("0123456789abcdef", key, Iv)!.Length);
        Assert.Null(MirthNetHelper.DecryptServerString("", key, Iv));
        // Without its first digit the text has an odd number of them and cannot be split into
        // bytes.
        Assert.Throws<FormatException>(() => MirthNetHelper.DecryptServerString(closed[1..], key, Iv));
    }
}
