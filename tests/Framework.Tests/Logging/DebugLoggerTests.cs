/*
 * Sends thirty warnings and one plain line to the host's log and checks what DebugLogger puts in
 * its file and on the screen.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public sealed class DebugLoggerTests : EngineTest
{
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_file_gets_every_line_and_the_screen_the_last_complaints(bool toFile, bool toScreen)
    {
        using var folder = new TemporaryFolder();
        var file = folder.File("outLog.txt");
        File.WriteAllLines(file, ["last run"]);
        string[] complaints = [.. Enumerable.Range(0, 30).Select(number => $"complaint {number}")];

        DebugLogger.S.InitDebuggerLog(folder.File(""), toFile, toScreen);
        foreach (var complaint in complaints) HostLog.Warning(complaint);
        HostLog.Info("all is well");
        Frames(2);

        // Starting the file log clears what the last run left; without it the old line stays.
        Assert.Equal(toFile ? [.. complaints, "all is well"] : ["last run"], File.ReadAllLines(file));
        // The last 21 complaints, numbers 9 to 29, are shown without the plain line; with the
        // screen off there is no Text at all.
        Assert.Equal(toScreen ? string.Join('\n', complaints[^21..]) : null, Engine.Root.GetBelow<Text>()?.Value);
    }
}
