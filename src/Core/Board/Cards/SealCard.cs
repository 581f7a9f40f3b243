namespace MainGame;

/// <summary>Opens when a word of at least as many cards as it says is accepted while nothing covers it.</summary>
public sealed class SealCard : BaseCard
{
    public SealCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(open: false);

    /// <summary>The cards that the opening word needs.</summary>
    public int Length => Number(otherwise: 1);

    public override CardRefusal GetRefusal() => unlock ? base.GetRefusal() : CardRefusal.Sealed;

    public override void OnWordSubmitSuccess(SelectWordData word)
    {
        if (!unlock && word.words.Count >= Length) SetUnlock(true);
    }

    internal override void Reveal()
    {
        if (unlock) base.Reveal();
    }
}
