/*
 * Plays each entry of Stranger.All by its name as a test of its own, with short terms of three
 * seconds, and fails on any finding that is not sound.
 */
using Cardwise.Strangers;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class StrangerTests
{
    public static TheoryData<string> Names => [.. Stranger.All.Select(stranger => stranger.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task A_stranger_harms_nobody(string name)
    {
        var terms = new Terms { Length = TimeSpan.FromSeconds(3), Slack = 30, IsShort = true };
        Assert.All(await Stranger.All.Single(stranger => stranger.Name == name).Play(terms), finding => Assert.True(finding.IsSound, $"{finding}"));
    }
}
