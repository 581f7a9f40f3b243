namespace MainGame;

/// <summary>Gives copies without end and stays until the level is over.</summary>
public sealed class GoldenCard : BaseCard
{
    internal const int Endless = 99999;

    public GoldenCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(copies: Endless);

    public override bool IsEndless => true;

    public override int GetOrder() => 22;
}
