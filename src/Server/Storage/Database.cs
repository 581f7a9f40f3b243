using System.Collections.Concurrent;
using Cardwise.Host;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>
/// What the server remembers: one writer at a time, and readers that never wait for it. It opens at its first use. A damaged file is
/// kept aside; what it held comes back from its copy and from whatever in it can still be read. So does what a missing one held.
/// </summary>
/// <param name="setUp">Brings its tables up to date.</param>
internal sealed class Database(string path, Action<Sql> setUp) : IDisposable
{
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    /// <summary>The endings of the files that belong to an open database.</summary>
    private static readonly string[] BesideIt = ["-wal", "-shm"];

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
                if (copy.Exists && IsEmpty()) TakeCopy();
                writer = Connect(path);
            }
            catch (SqliteException damage) when (IsDamage(damage))
            {
                writer = Restore(damage);
            }
            copy.KeepFresh();
            return writer;
        }
    }

    /// <summary>Also for a file that is missing.</summary>
    private bool IsEmpty()
    {
        using var sql = new Sql(path);
        return sql.One<int>("SELECT count(*) FROM sqlite_master") == 0;
    }

    private void TakeCopy()
    {
        HostLog.Error($"{path} is missing or empty; what it held comes back from its copy.");
        var next = BeginWithCopy();
        // A journal that is left of the old file would be read into this one.
        Remove(path);
        WholeFile.PutInPlace(next, path);
    }

    private string BeginWithCopy()
    {
        var next = path + ".next";
        Remove(next);
        copy.Restore(next);
        return next;
    }

    private Sql Connect(string file)
    {
        var sql = new Sql(file);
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

    /// <summary>The damaged file stays in its place until the next one is whole, so a server that is ended meanwhile begins again.</summary>
    private Sql Restore(SqliteException damage)
    {
        var next = BeginWithCopy();
        using (var sql = ConnectOrBegin(next))
        {
            Wreck.Save(path, sql);
            // Puts everything into the one file that moves.
            sql.Run("PRAGMA journal_mode = DELETE");
        }
        KeepAside(damage.Message);
        WholeFile.PutInPlace(next, path);
        return Connect(path);
    }

    /// <summary>A copy may be damaged too.</summary>
    private Sql ConnectOrBegin(string file)
    {
        try
        {
            return Connect(file);
        }
        catch (SqliteException damage) when (IsDamage(damage))
        {
            HostLog.Error($"The copy of {path} cannot be read: {damage.Message}");
            Remove(file);
            return Connect(file);
        }
    }

    private void KeepAside(string problem)
    {
        var aside = $"{path}.{DateTime.UtcNow:yyyyMMddHHmmssfff}.bad";
        HostLog.Error($"{path} cannot be read ({problem}); it is kept as {aside}.");
        File.Copy(path, aside);
        foreach (var ending in BesideIt.Where(ending => File.Exists(path + ending))) File.Move(path + ending, aside + ending);
    }

    private static void Remove(string file)
    {
        foreach (var ending in BesideIt.Append("")) File.Delete(file + ending);
    }
}
