using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A bare per-frame event for callers on any thread.</summary>
[TBehaviourSingletonName("[App]/AppLoopMgr")]
public sealed class AppLoopMgr : TBehaviourSingleton<AppLoopMgr>
{
    public event Action? onUpdate;

    protected override void OnFrame()
    {
        try
        {
            onUpdate?.Invoke();
        }
        catch (Exception exception)
        {
            HostLog.Error(exception.ToString());
        }
    }
}
