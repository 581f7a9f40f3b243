/*
 * Passes events straight to the app-events service and reports an activation at Init and at each
 * return from a pause. The service is looked up on each use, so one that is replaced later gets
 * the calls that follow.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The way to the app-events service, which is also told whenever the player comes back to the game.</summary>
public sealed class FacebookEventAdapter : BaseEventReportAdapter
{
    private static IAppEvents Service => OutsideServices.AppEvents;

    public override void Init(EventPlatform plat, string appId)
    {
        // A second Init would add a second pause listener, and each return would then be counted
        // twice.
        if (inited) return;
        (platform, inited) = (plat, true);
        ActiveFbApp();
        AppBehaviour.S.AddAppPauseListener(paused =>
        {
            if (!paused) ActiveFbApp();
        });
        EventReportMgr.Log($"init {platform}");
    }

    public static void ActiveFbApp()
    {
        // A service that has not started gets the activation as its callback, to run once it has.
        if (Service.IsInitialized) Service.ActivateApp();
        else Service.Init(Service.ActivateApp);
    }

    public override void ReportEvent(string eventName)
    {
        Service.LogAppEvent(eventName, null, null);
        if (EventReportMgr.IsLogging) EventReportMgr.Log($"{platform}:{eventName}");
    }

    public override void ReportEvent(string eventName, Dictionary<string, object?>? args)
    {
        Service.LogAppEvent(eventName, null, args);
        if (EventReportMgr.IsLogging) EventReportMgr.Log($"{platform}:{eventName},args:{args?.ToStr()}");
    }
}
