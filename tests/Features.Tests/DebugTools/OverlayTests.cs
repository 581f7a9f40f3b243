/*
 * Runs the two performance displays on a bare host, feeding frames of a fixed length through Pass
 * and comparing the text they write.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class OverlayTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A rate of 60 and 100 draw calls are still fine; 15 and 101 are red.
    /// </summary>
    [Theory]
    [InlineData(60, 100, "FPS: 60.0\nDraw Calls: 100.0\n")]
    [InlineData(15, 101, "FPS: <color=red>15.0</color>\nDraw Calls: <color=red>101.0</color>\n")]
    public void Bad_figures_are_red_and_a_count_of_nothing_keeps_the_last(int rate, long calls, string expected)
    {
        // 1,572,864 bytes are 1.5 MB, shown as a whole 1 MB.
        var counters = new Dictionary<string, long> { [ProfilerRecorder.DrawCalls] = calls, [ProfilerRecorder.GcMemory] = 1_572_864 };
        var tool = new Node("Tool", host.Root).Add(new PerformanceTool { ReadCounter = counters.GetValueOrDefault });
        // Figures are renewed on the 30th frame, so after 29 the rate is still 0.0. The draw calls
        // drop to zero just before that frame, and the last count must remain.
        Pass(29, 1f / rate);
        Assert.StartsWith("FPS: <color=red>0.0", tool.statsText);
        counters[ProfilerRecorder.DrawCalls] = 0;
        Pass(1, 1f / rate);
        Assert.Equal(expected + "Vertices: 0\nTriangles: 0\nGC Memory: 1 MB\nSystem Memory: 0 MB\n", tool.statsText);
    }

    [Fact]
    public void The_rate_appears_after_a_fifth_of_a_second()
    {
        var node = new Node("Rate", host.Root);
        var label = node.Add<Text>();
        node.Add(new FPSShow { FPS_Text = label });
        // Three frames make 0.15 seconds, too few. The fourth reaches 0.2, and 4 / 0.2 gives 20.
        Pass(3, 0.05f);
        Assert.Equal("", label.Value);
        Pass(1, 0.05f);
        Assert.Equal("Fps : 20", label.Value);
    }

    private void Pass(int frames, float seconds)
    {
        for (var frame = 0; frame < frames; frame++) host.Engine.Frame(seconds);
    }
}
