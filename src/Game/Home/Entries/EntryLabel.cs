namespace MainGame;

/// <summary>What the words of a home entry stand on.</summary>
public enum EntryLabel
{
    Plain,

    /// <summary>There is something to take or to begin.</summary>
    Ready,

    /// <summary>The player's level has not reached the feature.</summary>
    Locked,
}
