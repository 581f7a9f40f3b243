namespace MainGame;

/// <summary>Why the cards of the tray may not make a word, whatever they spell.</summary>
public enum WordRefusal
{
    None = 0,

    /// <summary>Every letter is a copy of a golden card.</summary>
    AllGolden = 1,

    /// <summary>Hearts go in twos.</summary>
    Hearts = 2,

    /// <summary>Every letter is a copy of a silver card.</summary>
    AllSilver = 3,
}
