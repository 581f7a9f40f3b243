namespace MainGame;

/// <summary>A row of the play screen's middle column.</summary>
public sealed class GameItemSort : MyBehaviour
{
    /// <summary>The place from the bottom, 0 first.</summary>
    public int index { get; set; }

    /// <summary>The row keeps its size whatever the window's.</summary>
    public bool keepsSize { get; set; }
}
