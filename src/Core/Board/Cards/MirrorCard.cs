namespace MainGame;

/// <summary>Repeats the letter before it in the tray, so it never comes first.</summary>
public sealed class MirrorCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override int GetOrder() => 13;

    public override CardRefusal GetRefusal() =>
        grid.selectCards.Count == 0 ? CardRefusal.MirrorFirst : base.GetRefusal();
}
