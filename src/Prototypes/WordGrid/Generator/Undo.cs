namespace Model.Tessel;

/// <summary>One value of a <see cref="Board"/> as it was before a word was placed.</summary>
public abstract record Undo
{
    public enum Type { Cell, PlacedVertical }

    public abstract Type UndoType { get; }

    internal abstract void Restore(Board board);
}

public sealed record CellUndo(Cell cell, char letter) : Undo
{
    public override Type UndoType => Type.Cell;

    internal override void Restore(Board board) => cell.letter = letter;
}

public sealed record PVUndo(int index, bool value) : Undo
{
    public override Type UndoType => Type.PlacedVertical;

    internal override void Restore(Board board) => board.placedVerticals[index] = value;
}
