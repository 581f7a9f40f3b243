namespace Cardwise.Boards;

/// <summary>A word that players know.</summary>
/// <param name="Rank">Its place in the list of common words: 0 is the most common.</param>
internal sealed record Word(string Text, string[] Cards, int Points, int Rank)
{
    /// <summary>The word stands in one of the books that players fill, or somebody has chosen it for the boards.</summary>
    public bool IsChosen { get; init; }

    /// <summary>Its cards that are hard to use in other words.</summary>
    public string[] RareCards { get; init; } = [];

    /// <summary>How much likelier its letters make it that a player gets stuck: common ones hardly, rare ones a lot.</summary>
    public double Burden { get; init; }

    public int Length => Cards.Length;

    /// <summary>What it earns without any special card.</summary>
    public int Value => Points * (Length - 1);

    public int Count(string card) => Cards.Count(c => c == card);
}
