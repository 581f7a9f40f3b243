/*
 * Gives derived tests a headless engine and collects what it logs above Info level.
 * HostLog.Written outlives a test, so Dispose has to take Capture off again, or later messages
 * would still reach this instance.
 */
using ZendaFramework;

namespace Cardwise.Prototypes.Tests;

/// <summary>An engine without a window, and the warnings and errors of its log.</summary>
public abstract class PrototypeTest : IDisposable
{
    protected PrototypeTest() => HostLog.Written += Capture;

    protected HeadlessHost Host { get; } = new();

    protected List<string> Complaints { get; } = [];

    public void Dispose()
    {
        // The singletons go while the host still exists, and Capture still hears what both log on
        // the way out.
        AllSingletons.ReleaseAllSingletons();
        Host.Dispose();
        HostLog.Written -= Capture;
        GC.SuppressFinalize(this);
    }

    protected static void AssertNear(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");

    protected Node AddNode(float width, float height, Node? parent = null) => new("Node", parent ?? Host.Root) { Size = new(width, height) };

    private void Capture(HostLogLevel level, string text)
    {
        if (level != HostLogLevel.Info) Complaints.Add(text);
    }
}
