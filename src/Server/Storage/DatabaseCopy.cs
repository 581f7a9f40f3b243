using Cardwise.Host;
using Microsoft.Data.Sqlite;

namespace Cardwise.Server;

/// <summary>A second file beside a database. While the server runs it is at most a day old, and only a whole database becomes one.</summary>
internal sealed class DatabaseCopy(string path) : IDisposable
{
    private static readonly TimeSpan OldestAge = TimeSpan.FromDays(1);

    /// <summary>A program that has just begun has better things to do.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly string copy = path + ".copy";
    private readonly Lock copying = new();
    private Timer? timer;

    public bool Exists => File.Exists(copy);

    /// <summary>Copies in the background from now on.</summary>
    public void KeepFresh()
    {
        var age = Exists ? DateTime.UtcNow - File.GetLastWriteTimeUtc(copy) : OldestAge;
        var wait = TimeSpan.FromTicks(Math.Clamp((OldestAge - age).Ticks, Patience.Ticks, OldestAge.Ticks));
        timer ??= new Timer(_ => Make(), null, wait, OldestAge);
    }

    /// <summary>A copy that fails leaves the one from before.</summary>
    public void Make()
    {
        lock (copying)
        {
            // A server may outlast its folder.
            if (!File.Exists(path)) return;
            var unfinished = copy + ".tmp";
            try
            {
                File.Delete(unfinished);
                using (var source = new Sql(path))
                using (var sql = source.CopyTo(unfinished))
                {
                    if (sql.FindDamage() is { } finding) throw new IOException(finding);
                }
                WholeFile.PutInPlace(unfinished, copy);
            }
            catch (Exception problem) when (problem is SqliteException or IOException or UnauthorizedAccessException)
            {
                HostLog.Error($"There is no new copy of {path}: {problem.Message}");
            }
        }
    }

    /// <summary>Makes an existing copy anew.</summary>
    public void Renew()
    {
        if (Exists) Make();
    }

    /// <summary>Begins a new database with the copy, if there is one.</summary>
    public void Restore(string next)
    {
        if (Exists) File.Copy(copy, next);
    }

    /// <summary>Waits for a copy that is being made.</summary>
    public void Dispose()
    {
        timer?.DisposeAsync().AsTask().Wait();
        timer = null;
    }
}
