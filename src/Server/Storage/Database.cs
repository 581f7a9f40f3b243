using System.Collections.Concurrent;
using Cardwise.Host;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>What the server remembers: one writer at a time, and readers that never wait for it. It opens at its first use.</summary>
/// <param name="setUp">Makes the tables that are missing.</param>
internal sealed class Database(string path, Action<Sql> setUp) : IDisposable
{
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    private readonly Lock writing = new();
    private readonly ConcurrentStack<Sql> readers = [];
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

    public void Dispose()
    {
        lock (writing)
        {
            while (readers.TryPop(out var reader)) reader.Dispose();
            writer?.Dispose();
            writer = null;
        }
    }

    private Sql Open()
    {
        lock (writing)
        {
            if (writer != null) return writer;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            try
            {
                return writer = Connect();
            }
            catch (SqliteException damage) when (damage.SqliteErrorCode is Corrupt or NoDatabase)
            {
                SetAside(damage.Message);
                return writer = Connect();
            }
        }
    }

    private Sql Connect()
    {
        var sql = new Sql(path);
        try
        {
            if (sql.One<string>("PRAGMA quick_check(1)") is var finding and not "ok") throw new SqliteException(finding, Corrupt);
            sql.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA secure_delete = ON");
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

    private void SetAside(string problem)
    {
        var aside = $"{path}.{DateTime.UtcNow:yyyyMMddHHmmssfff}.bad";
        HostLog.Error($"{path} cannot be read ({problem}); it is kept as {aside}.");
        foreach (var ending in (string[])["-wal", "-shm", ""])
        {
            if (File.Exists(path + ending)) File.Move(path + ending, aside + ending);
        }
    }
}
