namespace MainGame;

/// <summary>The values of <see cref="CardData.rule"/>.</summary>
public static class LetterRule
{
    /// <summary>A card made during play.</summary>
    public const int None = -1;

    /// <summary>The letter that the layout gives.</summary>
    public const int Fixed = 0;

    /// <summary>A letter drawn by difficulty when the deal is filled.</summary>
    public const int Random = 1;

    /// <summary>A letter of the word that the card's group spells.</summary>
    public const int Group = 2;

    /// <summary>A letter that balances the playable ones, made up when the card is first seen.</summary>
    public const int Balance = 3;

    /// <summary>As <see cref="Random"/>; the shuffle gives it too.</summary>
    public const int Difficulty = 4;
}
