using Cardwise.Host;

namespace ZendaFramework.Tests;

/// <summary>Gives each test an engine without a window, fresh singletons, and the lines written to the host's log.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly HeadlessHost host;

    protected EngineTest()
    {
        HostLog.Written += Capture;
        Log.CurLogFlag = Log.LogFlag.Normal | Log.LogFlag.Warning | Log.LogFlag.Error;
        host = new HeadlessHost();
        // The game's layouts name no spare parts, but the tests' do.
        Layouts.Types.AddAround(typeof(TransitionPanel));
    }

    protected Engine Engine => host.Engine;

    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        AllSingletons.ReleaseAllSingletons();
        host.Dispose();
        // A test may have read the shared layouts from a folder of its own.
        Layouts.Forget();
        HostLog.Written -= Capture;
        GC.SuppressFinalize(this);
    }

    protected void Frames(int count, float seconds = 0.1f)
    {
        for (var i = 0; i < count; i++) Engine.Frame(seconds);
    }

    private void Capture(HostLogLevel level, string text)
    {
        lock (Logged) Logged.Add(text);
    }
}
