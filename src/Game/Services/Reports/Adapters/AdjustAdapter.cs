using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The way to the attribution service, whose answers it puts on the event bus.</summary>
public sealed class AdjustAdapter : BaseEventReportAdapter, IAttributionListener
{
    public override void Init(EventPlatform plat, string appId)
    {
        if (inited) return;
        (platform, inited) = (plat, true);
        var isForPlayers = AppConfig.S is { appMode: AppConfig.APP_MODE.ReleaseMode, debugToolMode: not AppConfig.DebugTool_MODE.Open };
        OutsideServices.Attribution.Start(appId, isSandbox: !isForPlayers, this);
        EventReportMgr.Log($"init {platform}");
    }

    /// <param name="eventName">The event's token.</param>
    public override void ReportEvent(string eventName)
    {
        OutsideServices.Attribution.TrackEvent(eventName);
        if (EventReportMgr.IsLogging) EventReportMgr.Log($"{platform}:{eventName}");
    }

    public override void ReportEvent(string eventName, Dictionary<string, object?>? args)
    {
        // This service knows tokens only; a named event with parameters means nothing to it.
    }

    public void TrackAdRevenue(AdRevenue revenue)
    {
        OutsideServices.Attribution.TrackAdRevenue(revenue);
        EventReportMgr.Log($"{platform}: track revenue {revenue.Revenue}");
    }

    public void EventSuccessDelegate(string token, string response) => new AdjustEventSuccess(token, response).Send();

    public void EventFailureDelegate(string token, string response) => new AdjustEventFailure(token, response).Send();

    public void DeferredDeeplinkCallback(string uri)
    {
        HostLog.Info("DeferredDeeplinkCallback " + uri);
        SaveDataMgr.S.GetGameData().SetDeepLinkPlayer(true);
    }
}
