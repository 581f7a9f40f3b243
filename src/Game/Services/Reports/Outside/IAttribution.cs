namespace MainGame;

/// <summary>Finds out which advertisement brought a player, and what he is worth. It knows events by their tokens.</summary>
public interface IAttribution
{
    void Start(string appToken, bool isSandbox, IAttributionListener listener);

    /// <summary>The listener hears later whether it arrived.</summary>
    void TrackEvent(string token);

    void TrackAdRevenue(AdRevenue revenue);

    void TrackPurchase(string token, PurchaseRevenue revenue);
}
