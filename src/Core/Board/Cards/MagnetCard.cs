namespace MainGame;

/// <summary>One of a pair with the same parameter: when one goes into the tray, the other follows.</summary>
public sealed class MagnetCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    /// <summary>The other card of the pair, while it is in play.</summary>
    public BaseCard? Partner => grid.GetCurUnClearedCard().Find(IsBro);

    public bool IsBro(BaseCard card) =>
        card != this && card.data.cardType == CardType.Magnet && card.data.typeExtra == data.typeExtra;

    public override int GetOrder() => 1;

    public override SelectedType GetSelectedType() => SelectedType.Magnet;

    public override CardRefusal GetRefusal() => Partner switch
    {
        null => CardRefusal.MagnetAlone,
        { } partner when !grid.ItemCanShow(partner) => CardRefusal.MagnetCovered,
        _ => grid.Tray.MagnetMax() ? CardRefusal.MagnetTrayFull : CardRefusal.None,
    };

    public override void OnSelect(BaseCard card)
    {
        if (!selected && IsBro(card)) grid.SelectGridCard(this);
    }

    public override void OnHammer(BaseCard card)
    {
        if (IsBro(card)) grid.ChangeCardType(this, CardType.Normal, "");
    }
}
