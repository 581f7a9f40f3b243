namespace MainGame;

/// <summary>After its word every card open to the player gets another letter of the same score.</summary>
public sealed class GlovesCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override int GetOrder() => 20;
}
