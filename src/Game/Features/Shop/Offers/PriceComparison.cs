using Cardwise.Host;

namespace MainGame;

/// <summary>On whatever compares an offer with a price: a crossed-out one, a percentage, "Best value". It goes where the store has no prices.</summary>
public sealed class PriceComparison : Component
{
    /// <summary>What then has the width to itself and moves to the middle.</summary>
    public Node? Neighbour { get; set; }

    protected override void OnCreate()
    {
        if (OutsideServices.Store.HasPrices) return;
        Node.Active = false;
        if (Neighbour != null) Neighbour.AnchoredPosition = Neighbour.AnchoredPosition with { X = 0 };
    }
}
