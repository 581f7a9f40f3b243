namespace MainGame;

public enum UpdateKind
{
    /// <summary>Loads while the player plays.</summary>
    Flexible = 0,

    /// <summary>Takes the screen until it is done.</summary>
    Immediate = 1,
}
