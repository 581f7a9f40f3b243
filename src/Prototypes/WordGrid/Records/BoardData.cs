namespace Model.Tessel;

/// <summary>The letters of a word grid.</summary>
public sealed class BoardData
{
    public const char Empty = '\0';

    public int rows;
    public int cols;

    /// <summary>By row and column; row 0 is the lowest.</summary>
    public List<List<char>> board = [];

    public override string ToString()
    {
        var cells = board.SelectMany(row => row).Select(letter => $"{(letter == Empty ? '-' : letter)}:");
        return $"{rows},{cols},{string.Concat(cells)}"[..^1];
    }
}
