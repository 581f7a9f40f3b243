namespace GridUtils;

/// <summary>A cell of a <see cref="SquareGrid"/>. Whoever drives the grid may note its place here.</summary>
public class SquareNode : NodeBase
{
    public int row { get; set; }

    public int col { get; set; }
}
