/*
 * Refuses a tap while the tray holds any card; otherwise the base checks for a full tray.
 */
namespace MainGame;

/// <summary>Only ever starts a word.</summary>
public sealed class HeadCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override int GetOrder() => 11;

    public override CardRefusal GetRefusal() =>
        grid.selectCards.Count > 0 ? CardRefusal.HeadNotFirst : base.GetRefusal();
}
