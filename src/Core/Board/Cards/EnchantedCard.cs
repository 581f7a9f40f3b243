namespace MainGame;

/// <summary>Gives copies of its letter, then itself: as many plays as its parameter says.</summary>
public sealed class EnchantedCard : BaseCard
{
    public EnchantedCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(copies: Number(otherwise: 1));

    public override int GetOrder() => 15;
}
