namespace MainGame;

/// <summary>
/// Gives copies without end, but cracks with every word accepted while nothing covers it, and breaks at the fifth.
/// </summary>
public sealed class SilverCard : BaseCard
{
    public const int Whole = 5;

    public SilverCard(CardData data, VantleGrid grid) : base(data, grid)
    {
        Begin(copies: GoldenCard.Endless);
        customDataInt = Whole;
    }

    /// <summary>The words that the card still stands, from five down.</summary>
    public int state => customDataInt;

    public override bool IsEndless => true;

    public override int GetOrder() => 21;

    public override void OnWordSubmitSuccess(SelectWordData word)
    {
        customDataInt--;
        if (state > 0) grid.View.SilverCracked(this);
        else grid.Destroy(this);
    }
}
