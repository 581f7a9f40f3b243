using System.Globalization;
using System.Reflection;
using Cardwise.Host;

namespace TableDataConfig;

/// <summary>
/// Reads the rows of a table from its file: one row a line, a tab between columns, <c>;</c> between array elements,
/// <c>|</c> between the inner arrays of a two-dimensional one, <c>\n</c> for a line feed inside a text.
/// The columns are the parameters of the row's constructor, in order and with their types.
/// </summary>
internal static class TableReader
{
    private delegate object Converter(ReadOnlySpan<char> cell);

    public static IEnumerable<TRow> Read<TRow>(string table) =>
        Parse<TRow>(table, File.ReadLines(PackageFolder.Combine($"tables/{table}.tsv")));

    public static IEnumerable<TRow> Parse<TRow>(string table, IEnumerable<string> lines)
    {
        var constructor = typeof(TRow).GetConstructors().Single();
        var invoker = ConstructorInvoker.Create(constructor);
        var columns = constructor.GetParameters();
        var converters = Array.ConvertAll(columns, column => ConverterFor(column.ParameterType));
        var values = new object?[columns.Length];
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            Convert(line, values, columns, converters, $"{table}, line {number}");
            yield return (TRow)invoker.Invoke(values.AsSpan());
        }
    }

    private static void Convert(string line, object?[] values, ParameterInfo[] columns, Converter[] converters, string place)
    {
        var count = 0;
        foreach (var range in line.AsSpan().Split('\t'))
        {
            if (count == columns.Length) throw new InvalidDataException($"{place}: more than {columns.Length} columns");
            var cell = line.AsSpan(range);
            try
            {
                values[count] = converters[count](cell);
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                throw new InvalidDataException($"{place}: '{cell}' does not fit {columns[count]}", error);
            }
            count++;
        }
        if (count < columns.Length) throw new InvalidDataException($"{place}: {count} columns in place of {columns.Length}");
    }

    private static Converter ConverterFor(Type type) => type switch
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
        var elements = new T[cell.Count(separator) + 1];
        var count = 0;
        foreach (var range in cell.Split(separator)) elements[count++] = convert(cell[range]);
        return elements;
    }

    /// <summary>An empty cell is one inner array without elements.</summary>
    private static int[,] Grid(ReadOnlySpan<char> cell)
    {
        if (cell.IsEmpty) return new int[1, 0];
        var rows = Elements(cell, '|', row => Elements(row, ';', Int));
        var grid = new int[rows.Length, rows[0].Length];
        for (var i = 0; i < rows.Length; i++)
        {
            if (rows[i].Length != rows[0].Length) throw new FormatException("The inner arrays differ in length");
            for (var j = 0; j < rows[i].Length; j++) grid[i, j] = rows[i][j];
        }
        return grid;
    }
}
