namespace Cardwise.Boards;

/// <summary>A word as a player looks for it: its letters counted, for quick tests.</summary>
internal sealed class KnownWord
{
    public KnownWord(Word word)
    {
        Word = word;
        Counts = new byte[Hand.Kinds];
        foreach (var card in word.Cards)
        {
            Counts[Hand.KindOf(card)]++;
            Letters |= 1 << Hand.KindOf(card);
        }
    }

    public Word Word { get; }

    /// <summary>One bit for each letter that the word has.</summary>
    public int Letters { get; }
    public byte[] Counts { get; }
}
