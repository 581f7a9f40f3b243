namespace MainGame;

/// <summary>Opens when the key with the same parameter is used in a word or struck by the hammer.</summary>
public sealed class LockCard : BaseCard
{
    public LockCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(open: false);

    public override CardRefusal GetRefusal() => unlock ? base.GetRefusal() : CardRefusal.Locked;

    public override void OnSubmit(BaseCard card) => TryOpen(card);

    public override void OnHammer(BaseCard card) => TryOpen(card);

    internal override void Reveal()
    {
        if (unlock) base.Reveal();
    }

    private void TryOpen(BaseCard card)
    {
        if (!unlock && card.data.cardType == CardType.Key && card.data.typeExtra == data.typeExtra) SetUnlock(true, card);
    }
}
