namespace MainGame;

/// <summary>Multiplies the value of the word that holds it.</summary>
public sealed class MultiplierCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public int Factor => Number(otherwise: 0);

    public override int GetOrder() => 13;
}
