/*
 * Finds the tables of the assembly by their public data property and turns any of them into a
 * plain list of rows.
 */
using System.Collections;

namespace TableDataConfig.Tests;

/// <summary>Reads any table when only its type is known.</summary>
internal static class TableData
{
    public static IEnumerable<Type> AllTables =>
        typeof(TableCfg).Assembly.GetTypes().Where(type => !type.IsAbstract && type.GetProperty("data") != null);

    public static List<object> Rows(Type table)
    {
        // Needs a constructor without parameters. With dynamic, data is found at run time,
        // whatever the key and row types are.
        dynamic made = Activator.CreateInstance(table)!;
        return [.. ((IEnumerable)made.data.Values).Cast<object>()];
    }
}
