namespace Model.Tessel;

/// <summary>A word grid while it is being made.</summary>
public sealed class Board
{
    public int xCells;
    public int yCells;

    /// <summary>By column and height.</summary>
    public List<List<Cell>> grid = [];

    public Random rand = Random.Shared;

    /// <summary>For each column, whether a word already stands upright in it.</summary>
    public List<bool> placedVerticals = [];

    /// <summary>For each word that is being placed, what was there before it.</summary>
    public List<Dictionary<string, Undo>> undos = [];
}

public sealed class Cell
{
    public int x;
    public int y;
    public char letter;

    public bool HasLetter => letter != BoardData.Empty;
}
