namespace MainGame;

/// <summary>The kinds of praise that can appear over the board.</summary>
public enum ComboType
{
    Combo1 = 0,
    Combo2 = 1,
    Combo3 = 2,
    Combo4 = 3,
    Combo5 = 4,

    /// <summary>The word was missing in a book.</summary>
    lostWord = 5,
    Bonus = 6,

    /// <summary>The first star that a player ever earns.</summary>
    StarEarned = 7,
}
