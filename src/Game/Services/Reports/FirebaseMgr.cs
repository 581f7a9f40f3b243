using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Starts the main analytics service, and holds back whatever needs it until it is ready.</summary>
public sealed class FirebaseMgr : TSingleton<FirebaseMgr>
{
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
