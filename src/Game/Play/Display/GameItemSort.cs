namespace MainGame;

/// <summary>A row of the play screen's middle column.</summary>
public sealed class GameItemSort : MyBehaviour
{
    /// <summary>The place from the bottom, 0 first.</summary>
    public int index { get; set; }

    /// <summary>How far it is moved up from its place; the other rows stay where they are.</summary>
    public float extraSpace { get; set; }

    /// <summary>Room that it gets beyond its own height.</summary>
    public float extraHeight { get; set; }

    /// <summary>The row is drawn in canvas units and not in those of the board.</summary>
    public bool isCanvasSized { get; set; }

    /// <summary>The height that a tall window leaves over lies around this row.</summary>
    public bool takesRoom { get; set; }

    public float GetExtraSpace() => extraSpace * Node.Scale.X;

    public float GetExtraHeight() => extraHeight * Node.Scale.X;
}
