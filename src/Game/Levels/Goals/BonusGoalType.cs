namespace MainGame;

/// <summary>The kinds of bonus goals. Their numbers stand in the level tables.</summary>
public enum BonusGoalType
{
    None = 0,

    /// <summary>A score.</summary>
    Points = 1,

    /// <summary>A number of long words.</summary>
    Word = 2,

    /// <summary>All cards before the time runs out.</summary>
    Time = 3,

    /// <summary>No words of a length.</summary>
    NoWords = 4,

    /// <summary>All cards with few words.</summary>
    Submit = 5,

    UseGolden = 6,

    /// <summary>Golden cards in one word.</summary>
    WordUseGolden = 7,

    /// <summary>Long words that begin with a head card.</summary>
    Head = 8,

    UseSilver = 9,

    /// <summary>Silver cards in one word.</summary>
    WordUseSilver = 10,
}
