using System.Reflection;
using Cardwise.Host;

namespace TableDataConfig;

/// <summary>
/// Reads the rows of a table from its file: one row a line, a tab between columns, <c>;</c> between array elements,
/// <c>|</c> between the inner arrays of a two-dimensional one, <c>\n</c> for a line feed inside a text.
/// The columns are the parameters of the row's constructor, in order and with their types; the first one is the key.
/// </summary>
internal static class TableReader
{
    public static IEnumerable<KeyValuePair<TKey, TRow>> Read<TKey, TRow>(string table) =>
        Parse<TKey, TRow>(table, File.ReadLines(PackageFolder.Combine($"tables/{table}.tsv")));

    public static IEnumerable<KeyValuePair<TKey, TRow>> Parse<TKey, TRow>(string table, IEnumerable<string> lines)
    {
        var constructor = typeof(TRow).GetConstructors().Single();
        var invoker = ConstructorInvoker.Create(constructor);
        var columns = Array.ConvertAll(constructor.GetParameters(), parameter => new TableColumn(table, parameter));
        var values = new object?[columns.Length];
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            try
            {
                ReadCells(line, columns, values);
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                throw new InvalidDataException($"{table}, line {number}: {error.Message}", error);
            }
            yield return new((TKey)values[0]!, (TRow)invoker.Invoke(values.AsSpan()));
        }
    }

    private static void ReadCells(string line, TableColumn[] columns, object?[] values)
    {
        var count = 0;
        foreach (var cell in line.AsSpan().Split('\t'))
        {
            if (count < columns.Length) values[count] = columns[count].Read(line, cell);
            count++;
        }
        if (count != columns.Length) throw new FormatException($"{count} columns in place of {columns.Length}");
    }
}
