namespace MainGame;

/// <summary>Opens the lock with the same parameter when it is used.</summary>
public sealed class KeyCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override void OnHammer(BaseCard card)
    {
        if (card.data.cardType == CardType.Lock && card.data.typeExtra == data.typeExtra) grid.View.KeyUseless(this);
    }
}
