/*
 * Attaches one handler to each of the engine's frame, pause and quit hooks, and lets each handler
 * run a list of callbacks that services have added. The lists are multicast delegates, run in the
 * order of adding. OnSingletonInit connects the handlers and OnDestroy disconnects them; callbacks
 * added before the connection are kept and run once it is made.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Hands the host's frame calls to services that are no components. The callbacks of one list share a guard: when one
/// throws, it is logged and those after it wait for the next call. A list that changes while it runs changes for the next run.
/// </summary>
[TBehaviourSingletonName("[App]/AppBehaviour")]
public sealed class AppBehaviour : TBehaviourSingleton<AppBehaviour>
{
    /// <summary>
    /// Kept so that OnDestroy detaches from the same engine that was attached to, even if
    /// Engine.Current has changed since.
    /// </summary>
    private Engine engine = null!;
    private Action? fixUpdate;
    private Action? update;
    private Action? lateUpdate;
    private Action<bool>? appPause;
    private Action<bool>? panelPause;
    private Action? appQuit;

    /// <summary>
    /// A callback added twice runs twice per step, and each removal takes away one of them.
    /// Removing one that is not there does nothing.
    /// </summary>
    public void AddFixUpdateListener(Action callback) => fixUpdate += callback;

    public void RemoveFixUpdateListener(Action callback) => fixUpdate -= callback;

    public void AddUpdateListener(Action callback) => update += callback;

    public void RemoveUpdateListener(Action callback) => update -= callback;

    public void AddLateUpdateListener(Action callback) => lateUpdate += callback;

    public void RemoveLateUpdateListener(Action callback) => lateUpdate -= callback;

    public void AddAppPauseListener(Action<bool> callback) => appPause += callback;

    public void RemoveAppPauseListener(Action<bool> callback) => appPause -= callback;

    public void AddPanelPauseListener(Action<bool> callback) => panelPause += callback;

    /// <summary>
    /// Clears only the panels' list; the pause callbacks of the app stay.
    /// </summary>
    public void RemoveAllPanelPauseListener() => panelPause = null;

    public void AddAppQuitListener(Action callback) => appQuit += callback;

    public void RemoveAppQuitListener(Action callback) => appQuit -= callback;

    public override void OnSingletonInit()
    {
        engine = Engine.Current;
        engine.FixedSteps.Add(OnFixUpdate);
        engine.Hub.Add(OnUpdate);
        engine.Late.Add(OnLateUpdate);
        engine.PauseChanged += OnPause;
        engine.Quitting += OnQuit;
    }

    /// <summary>
    /// Mirrors OnSingletonInit: a hook added there must be removed here, or the engine would go on
    /// calling this object.
    /// </summary>
    protected override void OnDestroy()
    {
        engine.FixedSteps.Remove(OnFixUpdate);
        engine.Hub.Remove(OnUpdate);
        engine.Late.Remove(OnLateUpdate);
        engine.PauseChanged -= OnPause;
        engine.Quitting -= OnQuit;
    }

    private void OnFixUpdate() => Guard(fixUpdate, "behaviour fix update error:");

    private void OnUpdate() => Guard(update, "behaviour update error:");

    private void OnLateUpdate() => Guard(lateUpdate, "behaviour late update error:");

    /// <summary>
    /// The two lists are joined anew at each call, the app's callbacks first. They form one run, so
    /// a failure among the app's callbacks also skips the panels'. If both are empty the sum is
    /// null and nothing happens.
    /// </summary>
    private void OnPause(bool paused) => Guard(() => (appPause + panelPause)?.Invoke(paused), "behaviour pause error:");

    private void OnQuit() => Guard(appQuit, "behaviour quit error:");

    /// <summary>
    /// Keeps an exception from reaching the engine's own loop. Only the message is logged, without
    /// type or stack trace, so the prefix is what tells which list failed.
    /// </summary>
    private static void Guard(Action? callbacks, string error)
    {
        try
        {
            callbacks?.Invoke();
        }
        catch (Exception exception)
        {
            HostLog.Error(error + exception.Message);
        }
    }
}
