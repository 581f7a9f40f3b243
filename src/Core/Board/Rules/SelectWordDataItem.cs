namespace MainGame;

/// <summary>One card of the tray word.</summary>
/// <param name="extraValue">The kind's parameter; for a copy the name of the kind it was copied from.</param>
/// <param name="parentId">The id of the card it was copied from, or <see cref="NoParent"/>.</param>
public sealed record SelectWordDataItem(CardType cardType, string letter, string extraValue, long parentId)
{
    public const long NoParent = -1;

    public bool IsGoldenClone() => extraValue == nameof(CardType.Golden);

    public bool IsSilverClone() => extraValue == nameof(CardType.Silver);

    public bool IsSorcery() => cardType == CardType.Sorcery || extraValue == nameof(CardType.Sorcery);

    public bool HasParentId(long id) => id != NoParent && parentId == id;
}
