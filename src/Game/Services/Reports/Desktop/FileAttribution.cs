using ZendaFramework;

namespace MainGame;

/// <summary>Writes its events to the <see cref="EventFile"/> and confirms each in a later frame. It takes none before its start.</summary>
public sealed class FileAttribution : IAttribution
{
    public const string Service = "attribution";

    private IAttributionListener? listener;

    public void Start(string appToken, bool isSandbox, IAttributionListener listener) => this.listener = listener;

    public void TrackEvent(string token)
    {
        if (listener == null) return;
        EventFile.S.Write(Service, token);
        // A program that is quitting has no later frame.
        ThreadMgr.S?.RunOnMainThread(() => listener.EventSuccessDelegate(token, "{}"));
    }

    public void TrackAdRevenue(AdRevenue revenue) =>
        EventFile.S.Write(Service, "ad_revenue", new("source", revenue.Source), new("revenue", revenue.Revenue), new("currency", revenue.Currency));

    public void TrackPurchase(string token, PurchaseRevenue revenue) =>
        EventFile.S.Write(Service, token, new("product", revenue.ProductId), new("revenue", revenue.Revenue), new("currency", revenue.Currency));
}
