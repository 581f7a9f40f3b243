/*
 * Records what the game reports to its attribution service in lists, in the order of the calls,
 * and keeps the listener from Start so that a test can give the service's answers.
 */
namespace MainGame.Tests;

/// <summary>Answers nothing by itself: the test does, through <see cref="Listener"/>.</summary>
public sealed class ScriptedAttribution : IAttribution
{
    /// <summary>
    /// Null until Start has run, whatever its type says; a later Start replaces it.
    /// </summary>
    public IAttributionListener Listener { get; private set; } = null!;

    public List<string> Tokens { get; } = [];

    public List<AdRevenue> Revenues { get; } = [];

    public void Start(string appToken, bool isSandbox, IAttributionListener listener) => Listener = listener;

    public void TrackEvent(string token) => Tokens.Add(token);

    public void TrackAdRevenue(AdRevenue revenue) => Revenues.Add(revenue);

    public List<(string Token, PurchaseRevenue Revenue)> Purchases { get; } = [];

    public void TrackPurchase(string token, PurchaseRevenue revenue) => Purchases.Add((token, revenue));
}
