using System.Globalization;
using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Where events and crash reports end on a desktop: a line of JSON each in the player's folder, written on another thread.
/// A full file takes the place of the one before it.
/// </summary>
public sealed class EventFile : TSingleton<EventFile>
{
    public const string Name = "events.jsonl";
    public const string OlderName = "events.older.jsonl";
    public const int MostBytes = 1_000_000;

    /// <summary>A disk that hangs must not fill the memory.</summary>
    private const int MostWaiting = 10_000;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    private readonly Engine engine = Engine.Current;
    private readonly string path = PrivateFolder.Combine(Name);
    private readonly string olderPath = PrivateFolder.Combine(OlderName);
    private readonly Lock gate = new();
    private List<Entry> waiting = [];
    private Task? writing;
    private bool hasFailed;
    private bool isClosed;

    /// <param name="parameters">They belong to the file from now on.</param>
    public void Write(string service, string name, params KeyValuePair<string, object?>[] parameters)
    {
        if (!ReportSettings.S.eventFile) return;
        lock (gate)
        {
            if (isClosed) return;
            if (waiting.Count < MostWaiting) waiting.Add(new Entry(DateHelper.GetNowTimeStampMil(), service, name, parameters));
            writing ??= Task.Run(WriteWaiting);
        }
        if (engine.IsQuitting) Flush();
    }

    /// <summary>Waits a short while at most until everything is in the file.</summary>
    public void Flush() => Flush(Patience);

    public void Flush(TimeSpan atMost) => Volatile.Read(ref writing)?.Wait(atMost);

    /// <summary>Deletes all events. What this run of the program still has to tell belongs to the same player and is not written.</summary>
    public void Delete()
    {
        lock (gate)
        {
            isClosed = true;
            waiting = [];
        }
        Flush();
        File.Delete(path);
        File.Delete(olderPath);
    }

    public override void OnSingletonInit() => engine.Quitting += Flush;

    public override void OnSingletonRelease()
    {
        engine.Quitting -= Flush;
        Flush();
    }

    private void WriteWaiting()
    {
        while (TakeWaiting() is { } entries)
        {
            try
            {
                Append(entries);
                hasFailed = false;
            }
            catch (Exception exception)
            {
                if (!hasFailed) HostLog.Warning($"Events are lost, since {path} cannot be written: {exception.Message}");
                hasFailed = true;
            }
        }
    }

    private List<Entry>? TakeWaiting()
    {
        lock (gate)
        {
            var taken = waiting;
            waiting = [];
            if (taken.Count > 0) return taken;
            writing = null;
            return null;
        }
    }

    private void Append(List<Entry> entries)
    {
        var file = Open();
        try
        {
            foreach (var entry in entries)
            {
                var line = entry.ToLine();
                if (file.Position + line.Length > MostBytes)
                {
                    file.Dispose();
                    File.Move(path, olderPath, overwrite: true);
                    file = Open();
                }
                file.Write(line);
            }
        }
        finally
        {
            file.Dispose();
        }

        FileStream Open() => new(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite);
    }

    private readonly record struct Entry(long Time, string Service, string Name, KeyValuePair<string, object?>[] Parameters)
    {
        public byte[] ToLine()
        {
            var parameters = new Dictionary<string, object?>();
            foreach (var (key, value) in Parameters)
                parameters[key] = value is null or bool or int or long or float or double ? value : Convert.ToString(value, CultureInfo.InvariantCulture);
            var line = new { version = Device.Version, time = DateTime.UnixEpoch.AddMilliseconds(Time), service = Service, name = Name, parameters };
            return Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(line) + "\n");
        }
    }
}
