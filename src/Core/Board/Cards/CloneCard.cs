namespace MainGame;

/// <summary>A copy that a stacked card gave into the tray. Its parameter names the kind of that card.</summary>
public sealed class CloneCard : BaseCard
{
    /// <param name="cloneCard">The card it was copied from; null when a saved level no longer holds it.</param>
    public CloneCard(CardData data, BaseCard? cloneCard, VantleGrid grid) : base(data, grid)
    {
        this.cloneCard = cloneCard;
        customDataInt = cloneCard?.customDataInt ?? 0;
    }

    public BaseCard? cloneCard { get; }
}
