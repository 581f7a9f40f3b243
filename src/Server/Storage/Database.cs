using System.Collections.Concurrent;
using Cardwise.Host;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>
/// What the server remembers: one writer at a time, and readers that never wait for it. It opens at its first use. A damaged file is
/// set aside; what it held comes back from its copy and from whatever in it can still be read.
/// </summary>
/// <param name="setUp">Makes the tables that are missing.</param>
internal sealed class Database(string path, Action<Sql> setUp) : IDisposable
{
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    private readonly Lock writing = new();
    private readonly ConcurrentStack<Sql> readers = [];
    private readonly DatabaseCopy copy = new(path);
    private volatile Sql? writer;

    public T Read<T>(Func<Sql, T> read)
    {
        if (writer == null) Open();
        var reader = readers.TryPop(out var idle) ? idle : new Sql(path);
        try
        {
            return read(reader);
        }
        finally
        {
            readers.Push(reader);
        }
    }

    /// <summary>All of it is on the disk when this returns, or none of it when it throws.</summary>
    public T Write<T>(Func<Sql, T> write)
    {
        lock (writing) return Open().Together(write);
    }

    /// <summary>Removed rows live on in the journal and in the copy until this is called.</summary>
    public void Purge()
    {
        lock (writing) Open().Run("PRAGMA wal_checkpoint(TRUNCATE)");
        copy.Renew();
    }

    public void Dispose()
    {
        copy.Dispose();
        lock (writing)
        {
            while (readers.TryPop(out var reader)) reader.Dispose();
            writer?.Dispose();
            writer = null;
        }
    }

    private static bool IsDamage(SqliteException problem) => problem.SqliteErrorCode is Corrupt or NoDatabase;

    private Sql Open()
    {
        lock (writing)
        {
            if (writer != null) return writer;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            try
            {
                writer = Connect();
            }
            catch (SqliteException damage) when (IsDamage(damage))
            {
                writer = Restore(damage);
            }
            copy.KeepFresh();
            return writer;
        }
    }

    private Sql Connect()
    {
        var sql = new Sql(path);
        try
        {
            if (sql.FindDamage() is { } finding) throw new SqliteException(finding, Corrupt);
            // The last one has a row that takes another's place remove that one by the book.
            sql.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA secure_delete = ON; PRAGMA recursive_triggers = ON");
            return sql.Together(_ =>
            {
                setUp(sql);
                return sql;
            });
        }
        catch
        {
            sql.Dispose();
            throw;
        }
    }

    private Sql Restore(SqliteException damage)
    {
        var aside = SetAside(damage.Message);
        copy.Restore();
        Sql sql;
        try
        {
            sql = Connect();
        }
        catch (SqliteException again) when (IsDamage(again))
        {
            SetAside(again.Message);
            sql = Connect();
        }
        Wreck.Save(aside, sql);
        return sql;
    }

    private string SetAside(string problem)
    {
        var aside = $"{path}.{DateTime.UtcNow:yyyyMMddHHmmssfff}.bad";
        HostLog.Error($"{path} cannot be read ({problem}); it is kept as {aside}.");
        foreach (var ending in (string[])["-wal", "-shm", ""])
        {
            if (File.Exists(path + ending)) File.Move(path + ending, aside + ending);
        }
        return aside;
    }
}
