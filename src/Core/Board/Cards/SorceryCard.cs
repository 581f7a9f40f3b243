namespace MainGame;

/// <summary>Gives copies like an enchanted card and gains one with every word that does without it.</summary>
public sealed class SorceryCard : BaseCard
{
    private const int MaxRemain = 4;

    public SorceryCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(copies: Number(otherwise: 1));

    public override int GetOrder() => 14;

    public override void OnWordSubmitSuccess(SelectWordData word)
    {
        if (remain < MaxRemain && !word.HasParentId(UID)) SetRemain(remain + 1);
    }
}
