using Cardwise.Host;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>A damaged database. Each of its tables is read from both ends up to the damage.</summary>
internal static class Wreck
{
    private const int Constraint = 19;

    /// <summary>Its rows take the place of older ones in the new database.</summary>
    public static void Save(string path, Sql sql)
    {
        var tables = sql.Rows(row => row.GetString(0), "SELECT name FROM sqlite_master WHERE type = 'table' AND name <> ?1", Ranking.Counts);
        try
        {
            using var wreck = new Sql(path, isReadOnly: true);
            foreach (var table in tables)
            {
                // The wreck may be older than the tables are now.
                var columns = string.Join(", ", FindColumns(sql, table).Intersect(FindColumns(wreck, table)));
                if (columns == "") continue;
                sql.Together(_ => TryRead("ASC") || TryRead("DESC"));

                bool TryRead(string direction)
                {
                    try
                    {
                        wreck.Each(row => Take(sql, $"{table} ({columns})", row), $"SELECT {columns} FROM {table} ORDER BY rowid {direction}");
                        return true;
                    }
                    catch (SqliteException damage)
                    {
                        HostLog.Error($"Some of {table} is lost: {damage.Message}");
                        return false;
                    }
                }
            }
        }
        catch (SqliteException damage)
        {
            HostLog.Error($"Nothing in {path} can be read: {damage.Message}");
        }
    }

    private static List<string> FindColumns(Sql sql, string table) => sql.Rows(row => row.GetString(0), "SELECT name FROM pragma_table_info(?1)", table);

    private static void Take(Sql sql, string table, object?[] row)
    {
        try
        {
            sql.Run($"INSERT OR REPLACE INTO {table} VALUES ({string.Join(", ", row.Select((_, i) => $"?{i + 1}"))})", row);
        }
        catch (SqliteException problem) when (problem.SqliteErrorCode == Constraint)
        {
            // The damage has left something that looks like a row.
        }
    }
}
