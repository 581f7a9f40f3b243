namespace MainGame;

/// <summary>A kind that has no rule yet; a deal makes a plain card of it.</summary>
public sealed class InflationCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override CardType GetCardType() => CardType.Inflation;
}
