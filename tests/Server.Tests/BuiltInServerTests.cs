using Cardwise.Host;
using Cardwise.Strangers;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class BuiltInServerTests : IDisposable
{
    private readonly string folder = PrivateFolder.Path = Directory.CreateTempSubdirectory("cardwise-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task It_opens_its_database_late_and_never_holds_up_whoever_asks()
    {
        var database = Path.Combine(folder, "Server", "server.db");
        using var client = new PlainClient(new BuiltInServer(), "http://localhost");
        await client.AskTime();
        Assert.False(File.Exists(database));

        var player = await client.Register("device");
        using var sql = new Sql(database);
        var push = sql.Together(_ =>
        {
            var waiting = client.PushProfile(player, "{}");
            Assert.False(waiting.IsCompleted);
            return waiting;
        });
        await push;
        Assert.Equal("{}", await client.ReadProfile(player.Id));
    }
}
