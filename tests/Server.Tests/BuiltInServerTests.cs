using Cardwise.Host;
using Cardwise.Strangers;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class BuiltInServerTests : IDisposable
{
    /// <summary>As in a window, where the server works beside the frames.</summary>
    private readonly HeadlessHost host = new() { Engine = { IsStepped = false } };

    /// <summary>No frames run here, so none can take up what is awaited.</summary>
    public BuiltInServerTests() => SynchronizationContext.SetSynchronizationContext(null);

    public void Dispose() => host.Dispose();

    [Fact]
    public async Task It_opens_its_database_late_and_never_holds_up_whoever_asks()
    {
        var database = PrivateFolder.Combine("Server/server.db");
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
