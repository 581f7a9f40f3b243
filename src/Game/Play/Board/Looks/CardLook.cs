namespace MainGame;

/// <summary>All that can be seen of a resting card. Cards with equal looks share one drawn picture.</summary>
/// <param name="Sprite">The drawn card without its writing; empty for the writing alone.</param>
/// <param name="Letter">One letter, "QU", the wild letter, or nothing.</param>
/// <param name="Score">The points in the corner; null hides them.</param>
/// <param name="Note">What the kind writes on its emblem, such as "×2".</param>
/// <param name="Depth">How many layers more than one lie over the card: each makes it darker.</param>
public sealed record CardLook(string Sprite, CardLettering Lettering, string Letter = "", int? Score = null, string Note = "", int Depth = 0)
{
    /// <summary>A golden line runs around the card: it is the one that is meant.</summary>
    public bool IsMarked { get; init; }

    /// <summary>The points are what the player is to look at.</summary>
    public bool HasLargeScore { get; init; }

    /// <summary>Without a shadow.</summary>
    public bool IsFlat { get; init; }

    /// <summary>A free card with nothing special.</summary>
    public static CardLook Plain(string letter, int? score) => letter == CardData.Wild
        ? new("card-wild", CardLettering.None)
        : new("card-normal", CardLettering.Plain, letter, score);

    public static CardLook Back(string kind, int depth = 0) => new($"card-back-{kind}", CardLettering.None, Depth: depth);

    /// <summary>The letter where it stands on that kind of card, without the card.</summary>
    public static CardLook LetterOnly(string letter, CardLettering lettering) => new("", lettering, letter);
}
