/*
 * Starts the server's program as a process of its own on a temporary folder and checks what it
 * leaves behind when it is killed and how it ends when it cannot start. The first test lets eight
 * writers push profiles until the server dies, then starts another on the same folder and reads
 * the profiles back. The other two take the database's place or the port away and share
 * AssertEndsWith, which expects exit code 1 and a single line of error.
 */
using System.Collections.Concurrent;
using Cardwise.Strangers;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class ProgramTests : IDisposable
{
    private static readonly string Program = typeof(NetworkServer).Assembly.Location;

    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-server-").FullName;

    /// <summary>
    /// The servers are disposed at the end of the test methods, so their processes have ended
    /// before the folder goes.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task A_killed_server_has_lost_nothing_that_it_confirmed()
    {
        var confirmed = new ConcurrentDictionary<(string Id, string Token), string>();
        using (var server = new ServerProcess(Program, folder))
        {
            using var client = new PlainClient(server.Address);
            // Each writer loops without end, and only a failed request gets it out. Another kind
            // of exception, such as a reply that is no success, fails the test.
            await Task.WhenAll(Enumerable.Range(0, 8).Select(writer => Assert.ThrowsAnyAsync<HttpRequestException>(async () =>
            {
                for (var i = 0; ; i++)
                {
                    var player = await client.Register($"device {writer} {i}");
                    var card = $$"""{"level":{{i}}}""";
                    await client.PushProfile(player, card);
                    // Noted only after the reply has come, so a profile that was stored but not
                    // yet confirmed at the kill is not asked for later.
                    confirmed[player] = card;
                    // Several writers can get here, as replies under way still raise the count.
                    // Killing a process that has already ended does no harm.
                    if (confirmed.Count >= 100) server.Process.Kill();
                }
            })));
        }

        using var next = new ServerProcess(Program, folder);
        using var reader = new PlainClient(next.Address);
        // Without this, writers that failed at once would leave nothing to compare and the test
        // would pass.
        Assert.True(confirmed.Count >= 100);
        foreach (var (player, card) in confirmed) Assert.Equal(card, await reader.ReadProfile(player.Id));
        // A token given out before the kill still has to allow a write.
        await reader.PushProfile(confirmed.Keys.First(), "{}");
    }

    [Fact]
    public void A_folder_that_takes_nothing_is_told_in_one_line()
    {
        // Whoever runs this may write everywhere, but not into a file that is a folder.
        Directory.CreateDirectory(Path.Combine(folder, "server.db"));
        using var server = new ServerProcess(Program, folder);
        AssertEndsWith($"Cannot keep anything in {folder}", server);
    }

    [Fact]
    public void A_port_that_is_taken_is_told_in_one_line()
    {
        using var first = new ServerProcess(Program, folder);
        // Asking for the first address waits until that server listens, so the port is taken
        // before the second one starts.
        using var second = new ServerProcess(Program, folder, first.Address);

        AssertEndsWith($"Cannot listen at {first.Address}", second);
    }

    private static void AssertEndsWith(string reason, ServerProcess server)
    {
        Assert.True(server.Process.WaitForExit(TimeSpan.FromSeconds(30)));
        Assert.Equal(1, server.Process.ExitCode);
        // The trailing line break is trimmed first; a stack trace would then give more than one
        // line and fail.
        Assert.StartsWith(reason, Assert.Single(server.Process.StandardError.ReadToEnd().Trim().Split('\n')));
    }
}
