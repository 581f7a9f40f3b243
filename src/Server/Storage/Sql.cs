using System.Data;
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>One connection to the database. Values never stand in a statement: it names them ?1, ?2 and so on.</summary>
internal sealed class Sql : IDisposable
{
    private readonly SqliteConnection connection;

    public Sql(string path, bool isReadOnly = false)
    {
        var mode = isReadOnly ? SqliteOpenMode.ReadOnly : SqliteOpenMode.ReadWriteCreate;
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, Mode = mode }.ToString());
        connection.Open();
    }

    /// <summary>How many rows it has changed.</summary>
    public int Run(string statement, params object?[] values)
    {
        using var command = Prepare(statement, values);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value of the first row; the type's default when there is none.</summary>
    public T? One<T>(string statement, params object?[] values)
    {
        using var command = Prepare(statement, values);
        if (command.ExecuteScalar() is not { } value || value is DBNull) return default;
        return (T)Convert.ChangeType(value, Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T), CultureInfo.InvariantCulture);
    }

    public List<T> Rows<T>(Func<IDataRecord, T> read, string statement, params object?[] values)
    {
        using var command = Prepare(statement, values);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    /// <summary>Gives the rows one by one: those before a damaged page have been given when it throws.</summary>
    public void Each(Action<object?[]> take, string statement)
    {
        using var command = Prepare(statement, []);
        using var reader = command.ExecuteReader();
        var row = new object?[reader.FieldCount];
        while (reader.Read())
        {
            reader.GetValues(row!);
            take(row);
        }
    }

    /// <summary>What is wrong with the file; null when it is whole.</summary>
    public string? FindDamage() => One<string>("PRAGMA quick_check(1)") is var finding and not "ok" ? finding : null;

    /// <summary>A whole copy, however much is written meanwhile.</summary>
    public Sql CopyTo(string path)
    {
        var copy = new Sql(path);
        try
        {
            connection.BackupDatabase(copy.connection);
            return copy;
        }
        catch
        {
            copy.Dispose();
            throw;
        }
    }

    public T Together<T>(Func<Sql, T> work)
    {
        using var transaction = connection.BeginTransaction();
        var result = work(this);
        transaction.Commit();
        return result;
    }

    public void Dispose() => connection.Dispose();

    private SqliteCommand Prepare(string statement, object?[] values)
    {
        var command = connection.CreateCommand();
        command.CommandText = statement;
        foreach (var (i, value) in values.Index()) command.Parameters.AddWithValue($"?{i + 1}", value ?? DBNull.Value);
        return command;
    }
}
