/*
 * Checks that sounds without a file still call their end callback, and that each missing name is
 * logged only once.
 */
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class SoundTests
{
    [Fact]
    public void Missing_sound_still_ends_and_says_so_once()
    {
        var problems = new List<string>();
        void Listen(HostLogLevel level, string text) => problems.Add(text);
        HostLog.Written += Listen;
        using var host = new HeadlessHost();
        var ended = 0;

        host.Engine.Sound.Play("no-such-sound", ended: () => ended++);
        host.Engine.Sound.Play("no-such-sound", ended: () => ended++);
        host.Engine.Sound.Music.Play("no-such-music");
        host.Run(1);
        HostLog.Written -= Listen;

        Assert.Equal(2, ended);
        // Three calls but two names: the repeated sound adds no second message.
        Assert.Equal(2, problems.Count);
        Assert.Empty(host.Sounds);
    }
}
