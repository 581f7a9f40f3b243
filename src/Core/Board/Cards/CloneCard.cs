namespace MainGame;

/// <summary>A copy that a stacked card gave into the tray. Its parameter names the kind of that card.</summary>
public class CloneCard : BaseCard
{
    /// <param name="cloneCard">The card it was copied from; null when a saved level no longer holds it.</param>
    protected CloneCard(CardData data, BaseCard? cloneCard, VantleGrid grid) : base(data, grid) => this.cloneCard = cloneCard;

    public BaseCard? cloneCard { get; }

    /// <summary>The copy of the kind that its parameter names.</summary>
    internal static CloneCard Create(CardData data, BaseCard? source, VantleGrid grid) => data.typeExtra switch
    {
        nameof(CardType.Enchanted) => new EnchantedCloneCard(data, source, grid),
        nameof(CardType.Sorcery) => new SorceryCloneCard(data, source, grid),
        nameof(CardType.Golden) => new GoldenCloneCard(data, source, grid),
        nameof(CardType.Silver) => new SilverCloneCard(data, source, grid),
        _ => new CloneCard(data, source, grid),
    };
}

public sealed class EnchantedCloneCard(CardData data, BaseCard? source, VantleGrid grid) : CloneCard(data, source, grid);

public sealed class SorceryCloneCard(CardData data, BaseCard? source, VantleGrid grid) : CloneCard(data, source, grid);

public sealed class GoldenCloneCard(CardData data, BaseCard? source, VantleGrid grid) : CloneCard(data, source, grid);

public sealed class SilverCloneCard : CloneCard
{
    public SilverCloneCard(CardData data, BaseCard? source, VantleGrid grid) : base(data, source, grid) =>
        customDataInt = source?.customDataInt ?? 0;

    /// <summary>It shows the cracks of its card.</summary>
    public int state => customDataInt;
}
