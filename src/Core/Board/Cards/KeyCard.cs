namespace MainGame;

/// <summary>Opens the lock with the same parameter when it is used.</summary>
public sealed class KeyCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    /// <summary>A lock still waits for this key; without one it is a plain letter.</summary>
    public bool IsUseful => grid.GetCurUnClearedCard().Exists(
        card => card is LockCard { unlock: false } && card.data.typeExtra == data.typeExtra);

    public override int GetOrder() => 16;

    public override void OnHammer(BaseCard card)
    {
        if (card.data.cardType == CardType.Lock && card.data.typeExtra == data.typeExtra) grid.View.KeyUseless(this);
    }
}
