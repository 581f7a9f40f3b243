namespace Cardwise.Boards;

/// <summary>What the word of one step has to hold besides its cards.</summary>
internal sealed class Need(int cards, int open)
{
    public int Cards { get; } = cards;

    /// <summary>How many of them lie open at the deal. Only these take a rare letter: below it would turn up when few others are left.</summary>
    public int Open { get; } = open;

    /// <summary>Letters that copies of stacked cards give, with the card that gives each.</summary>
    public List<(string Letter, int Source)> Copies { get; } = [];

    /// <summary>Letters of cards of the step that are settled already.</summary>
    public List<(string Letter, int Card)> Own { get; } = [];

    /// <summary>The word should have a letter twice in a row.</summary>
    public bool Double { get; set; }

    /// <summary>The word ends in an S that can be left away.</summary>
    public bool Plural { get; set; }

    /// <summary>The number of cards in the tray.</summary>
    public int Length => Cards + Copies.Count;

    public bool Fits(Word word)
    {
        if (word.Length != Length || word.RareCards.Length > Open - Own.Count)
            return false;
        foreach (var letter in Copies.Select(c => c.Letter).Concat(Own.Select(o => o.Letter)).Distinct())
        {
            if (word.Count(letter) < Copies.Count(c => c.Letter == letter) + Own.Count(o => o.Letter == letter))
                return false;
        }

        return !Double || Enumerable.Range(1, word.Length - 1).Any(i => word.Cards[i] == word.Cards[i - 1]);
    }
}
