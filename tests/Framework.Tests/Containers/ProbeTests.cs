/*
 * Runs the exercises of TestEnter and searches the log for their results; only line endings are
 * compared, so whatever precedes them does not matter.
 */
namespace ZendaFramework.Tests;

public sealed class ProbeTests : EngineTest
{
    [Fact]
    public void The_exercises_log_what_the_containers_hold()
    {
        TestEnter.Main();
        new TestEnter().TestLinkList();
        new TestEnter().TestBinaryHeap();
        foreach (var end in new[] { "1 2 3 4 5 6 7", "1 2 3 4 5 6 8 9 10 11 12 13 14 15 16 17 18 20", "## Success: Find New Element In Index" })
            Assert.Contains(Logged, line => line.EndsWith(end, StringComparison.Ordinal));
    }
}
