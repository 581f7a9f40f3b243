namespace TableDataConfig;

/// <summary>Store keys and attribution tokens of whoever runs the game, in place of the defaults in the tables.</summary>
public static class IssuedValues
{
    /// <summary>
    /// Answers the setting for a table, a row key and a column, or null to keep the default. It is asked while a table is
    /// read, and never for a cell without a value: what is not sold or has no token stays so.
    /// </summary>
    public static Func<string, string, string, string?> Find { get; set; } = (_, _, _) => null;
}
