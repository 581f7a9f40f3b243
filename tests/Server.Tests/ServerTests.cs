using System.Net;
using System.Net.Sockets;
using Cardwise.Host;
using MainGame;
using Xunit;

namespace Cardwise.Server.Tests;

/// <summary>The game's ordinary client on one side, the server on the other.</summary>
public sealed class ServerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly string address = $"http://127.0.0.1:{FindFreePort()}";
    private readonly NetworkServer network;

    public ServerTests()
    {
        network = new NetworkServer(new GameServer(PrivateFolder.Combine("Network")), address);
        network.Run().Forget();
    }

    public void Dispose()
    {
        network.Dispose();
        host.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Replies_within_the_program_and_over_the_network(bool isOverNetwork)
    {
        var time = Get<Dictionary<string, int>>("/api/common/timestamp/", null, isOverNetwork);
        Assert.Equal(DateTimeOffset.UtcNow.ToUnixTimeSeconds(), time!["timestamp"], 5.0);

        Assert.False(Get<HotFixLevelInfo>("/api/game/hot_fix/info/", null, isOverNetwork)!.Opened);
        Assert.Empty(Get<Dictionary<string, string>>("/api/data/bundle_resource/", null, isOverNetwork)!);

        var words = Get<WordInfoList>("/api/data/get_words/", new() { ["words"] = "FEET,AAH,FOOT,NOWORD", ["language"] = "en" }, isOverNetwork)!.data!;
        Assert.Equal(["FEET", "AAH", "FOOT", "NOWORD"], words.Select(word => word.word));
        Assert.Equal([1, 1, 1, 0], words.Select(word => word.exist));
        Assert.Equal(words[2].content, words[0].content);

        Assert.Null(Get<WordInfoList>("/api/data/get_words/", null, isOverNetwork));
        Assert.Null(Get<WordInfoList>("/api/nowhere/", null, isOverNetwork));
    }

    [Fact]
    public void A_device_keeps_its_player_id()
    {
        var first = GetId("first device");
        var second = GetId("second device");
        Assert.NotEqual(first, second);
        Assert.Matches("^[1-9][0-9]{8}$", first);

        OutsideServices.Server = new BuiltInServer();
        Assert.Equal((second, first), (GetId("second device"), GetId("first device")));
    }

    [Fact]
    public void Only_the_game_is_served()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/data/get_words/", new() { ["words"] = "CAT", ["language"] = "en" });

        Assert.NotNull(Await(() => MirthNetHelper.CreatGetRequest(url).GetResult<WordInfoList>(10)));
        Assert.Null(Await(() => MirthNetHelper.CreatGetRequest(url.Replace("CAT", "DOG")).GetResult<WordInfoList>(10)));
        Assert.Null(Await(() => MirthNetHelper.CreatGetRequest(url[..url.IndexOf("&sign")]).GetResult<WordInfoList>(10)));
    }

    private string GetId(string device)
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/account/deviceid/", null);
        var request = MirthNetHelper.CreatPostRequest(url, new() { ["deviceId"] = device, ["platform"] = 1 });
        return Await(() => request.GetResult<Dictionary<string, string>>(10))!["userId"];
    }

    private T? Get<T>(string api, Dictionary<string, object?>? param, bool isOverNetwork) where T : class =>
        Await(() => MirthNetHelper.CreatGetRequest((isOverNetwork ? address : "") + MirthNetHelper.GetRequestUrl(api, param)).GetResult<T>(10));

    private T Await<T>(Func<Task<T>> start)
    {
        // The first frame makes this the engine's thread.
        host.Step();
        var task = start();
        Assert.True(SpinWait.SpinUntil(() =>
        {
            host.Step();
            return task.IsCompleted;
        }, TimeSpan.FromSeconds(20)));
        return task.Result;
    }

    private static int FindFreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
