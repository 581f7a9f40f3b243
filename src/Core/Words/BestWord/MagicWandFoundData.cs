namespace MainGame;

/// <summary>The word found for a set of cards and which kind of card gives each letter.</summary>
public sealed class MagicWandFoundData
{
    public bool isFind { get; init; }

    public List<MagicWandLetterData> letterDatas { get; init; } = [];

    /// <summary>How many entries each kind had before hearts were evened out.</summary>
    public Dictionary<CardType, int> typeCount { get; init; } = [];

    public Lengthx? enery { get; init; }

    /// <param name="letter">
    /// A letter, "QU", the two letters of a magnet pair, or the text of a wild or mirror card that takes the letter's place.
    /// </param>
    public readonly record struct MagicWandLetterData(CardType usedCardType, string letter);
}
