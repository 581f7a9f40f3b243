using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Starts the main analytics service, and holds back whatever needs it until it is ready. From then on the log's errors are reported,
/// too, each text once.
/// </summary>
public sealed class FirebaseMgr : TSingleton<FirebaseMgr>
{
    /// <summary>An error that comes in every frame must not drive all else out of the reports.</summary>
    private const int MostErrors = 100;

    private readonly HashSet<string> errors = [];
    private Action? initAction;

    public bool ready { get; private set; }

    public void Init() => Start().Forget();

    /// <summary>Runs it at once when the service is ready, else when it becomes so. One that fails then drops those queued after it.</summary>
    public void TryAddInitAction(Action action)
    {
        if (ready) action();
        else initAction += action;
    }

    public void LogException(Exception e)
    {
        if (ready) OutsideServices.CrashReports.LogException(e);
    }

    public void FirebaseLog(string msg)
    {
        if (ready) OutsideServices.CrashReports.Log(msg);
    }

    public override void OnSingletonInit() => HostLog.ErrorLogged += LogOnce;

    public override void OnSingletonRelease() => HostLog.ErrorLogged -= LogOnce;

    private void LogOnce(string error)
    {
        lock (errors)
        {
            if (!ready || errors.Count == MostErrors || !errors.Add(error)) return;
        }
        FirebaseLog(error);
    }

    private async Task Start()
    {
        if (await OutsideServices.Analytics.CheckDependencies(isVerbose: AppConfig.S.appMode == AppConfig.APP_MODE.DebugMode) is { } lack)
        {
            HostLog.Error($"Could not resolve all analytics dependencies: {lack}");
            return;
        }
        ready = true;
        Log.i("******analytics ready******");
        try
        {
            initAction?.Invoke();
        }
        catch (Exception exception)
        {
            HostLog.Error("analytics init call back error:" + exception.Message);
        }
        initAction = null;
    }
}
