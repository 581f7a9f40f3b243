namespace MainGame;

/// <summary>The word found for a set of cards and which kind of card gives each letter.</summary>
public sealed class MagicWandFoundData
{
    public bool isFind { get; init; }

    public List<MagicWandLetterData> letterDatas { get; init; } = [];

    /// <summary>How many entries each kind had before hearts were evened out.</summary>
    public Dictionary<CardType, int> typeCount { get; init; } = [];

    public Lengthx? enery { get; init; }

    public void AddLetter(CardType cardType, string letter)
    {
        letterDatas.Add(new(cardType, letter));
        typeCount[cardType] = GetTypeCount(cardType) + 1;
    }

    /// <summary>The last letter that is no mirror; empty without one.</summary>
    public string GetLastLetter() => letterDatas.FindLast(entry => entry.letter != CardData.MirrorText).letter ?? "";

    public int GetTypeCount(CardType cardType) => typeCount.GetValueOrDefault(cardType);

    /// <param name="letter">
    /// A letter, "QU", the two letters of a magnet pair, or the text of a wild or mirror card that takes the letter's place.
    /// </param>
    public readonly record struct MagicWandLetterData(CardType usedCardType, string letter);
}
