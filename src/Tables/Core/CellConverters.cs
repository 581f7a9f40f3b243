/*
 * Picks by column type the function that turns a cell's text into a value; TableColumn asks for it
 * once and keeps it for its rows. Arrays go through Elements, which hands each piece to Text, Int
 * or Float, and a grid applies Elements twice. Malformed numbers throw FormatException and
 * integers out of range OverflowException, which TableReader rethrows with table and line.
 */
using System.Globalization;

namespace TableDataConfig;

/// <summary>Makes a value of a column's type from the text of a cell.</summary>
internal delegate object CellConverter(ReadOnlySpan<char> cell);

internal static class CellConverters
{
    public static CellConverter For(Type type) => type switch
    {
        _ when type == typeof(string) => cell => Text(cell),
        _ when type == typeof(int) => cell => Int(cell),
        _ when type == typeof(float) => cell => Float(cell),
        _ when type == typeof(string[]) => cell => Elements(cell, ';', Text),
        _ when type == typeof(int[]) => cell => Elements(cell, ';', Int),
        _ when type == typeof(float[]) => cell => Elements(cell, ';', Float),
        _ when type == typeof(int[,]) => cell => Grid(cell),
        _ => throw new NotSupportedException($"No column can hold {type}"),
    };

    private static string Text(ReadOnlySpan<char> cell) =>
        cell.Contains('\\') ? cell.ToString().Replace("\\n", "\n", StringComparison.Ordinal) : cell.ToString();

    private static int Int(ReadOnlySpan<char> cell) =>
        int.Parse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);

    private static float Float(ReadOnlySpan<char> cell) =>
        float.Parse(cell, NumberStyles.Float, CultureInfo.InvariantCulture);

    private static T[] Elements<T>(ReadOnlySpan<char> cell, char separator, Func<ReadOnlySpan<char>, T> convert)
    {
        if (cell.IsEmpty) return [];
        // Two separators make three elements; "1;" makes two, and Int rejects the empty second
        // one.
        var elements = new T[cell.Count(separator) + 1];
        var count = 0;
        foreach (var range in cell.Split(separator)) elements[count++] = convert(cell[range]);
        return elements;
    }

    /// <summary>An empty cell is one inner array without elements.</summary>
    private static int[,] Grid(ReadOnlySpan<char> cell)
    {
        // Elements would give no rows here, and rows[0] below would fail.
        if (cell.IsEmpty) return new int[1, 0];
        var rows = Elements(cell, '|', row => Elements(row, ';', Int));
        var grid = new int[rows.Length, rows[0].Length];
        for (var i = 0; i < rows.Length; i++)
        {
            // A rectangular array needs equal rows: "1;2|3;4" becomes 2 by 2, "1;2|3" throws.
            if (rows[i].Length != rows[0].Length) throw new FormatException("The inner arrays differ in length");
            for (var j = 0; j < rows[i].Length; j++) grid[i, j] = rows[i][j];
        }
        return grid;
    }
}
