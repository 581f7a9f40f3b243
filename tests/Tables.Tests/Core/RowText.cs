using System.Collections;
using System.Globalization;

namespace TableDataConfig.Tests;

/// <summary>Writes the columns of a row on one line, for comparing whole rows at a glance.</summary>
internal static class RowText
{
    public static string Of(object row) => string.Join(" | ",
        row.GetType().GetConstructors().Single().GetParameters().Select(column => Of(row, column.Name!)));

    private static string Of(object row, string column) => row.GetType().GetProperty(column)!.GetValue(row) switch
    {
        string text => text,
        IEnumerable elements => $"[{string.Join(' ', elements.Cast<object>().Select(Invariant))}]",
        var value => Invariant(value!),
    };

    private static string Invariant(object value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;
}
