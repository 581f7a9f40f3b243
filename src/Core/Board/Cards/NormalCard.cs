namespace MainGame;

/// <summary>A letter and nothing else.</summary>
public sealed class NormalCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    /// <summary>Also when it was dealt as a kind that has no rule.</summary>
    public override CardType GetCardType() => CardType.Normal;
}
