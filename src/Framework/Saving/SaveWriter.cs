using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Writes the files of one save point so that the disk has all of them or none: a prize and the note that it was taken lie in
/// different records. All are written beside their places; from the moment that a seal lies with them they count, and get to their
/// places before anything else is written. While another program holds one of those up, the next save point is written and sealed
/// in a folder of its own, and then replaces what waits there. So a program may end at any time.
/// </summary>
public sealed class SaveWriter(string folder)
{
    private const float RetryAfter = 5;

    /// <summary>A backup or a virus scanner may hold a file for a moment, which is nobody's concern.</summary>
    private const int WorryingFailures = 3;

    private readonly string next = Path.Combine(folder, SaveFile.Unfinished);
    private readonly string newer = Path.Combine(folder, SaveFile.Newer);
    private Task writing = Task.CompletedTask;
    private bool hasJustFailed;
    private float nextTry;
    private int failures;
    private string? problem;

    public string Folder => folder;

    /// <summary>Something does not reach the disk, however often it is tried.</summary>
    public bool HasFailed => failures >= WorryingFailures;

    /// <summary>The disk has the last save point, be it in its place or sealed.</summary>
    public bool IsWritten { get; private set; } = true;

    /// <summary>No state waits for its place.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>
    /// Nobody may touch a file while another save is written. After a failure the disk is left alone for a while, by what changes
    /// meanwhile too: it may belong to what waits.
    /// </summary>
    public bool IsReady(float now)
    {
        if (!writing.IsCompleted) return false;
        if (hasJustFailed) nextTry = now + RetryAfter;
        hasJustFailed = false;
        return now >= nextTry;
    }

    /// <summary>Whether one can see what there is: a folder that does not open looks empty.</summary>
    public bool CanLook()
    {
        try
        {
            _ = Directory.EnumerateFileSystemEntries(folder).Any();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A new player has none yet.
            return exception is DirectoryNotFoundException;
        }
    }

    /// <summary>Completes what was sealed, by this run or the last one, and drops what was not. False while some file does not move.</summary>
    public bool Settle()
    {
        IsSettled = TryMove(newer, next) && TryMove(next, folder, Path.Combine(folder, SaveFile.LastGood));
        if (IsSettled) problem = null;
        return IsSettled;
    }

    /// <summary>Writes the states that the files have taken, beside the game's thread: the disk may take longer than a frame.</summary>
    public void Write(List<SaveFile> files) => writing = Task.Run(() => WriteTogether(files));

    public void Wait() => writing.Wait();

    private void WriteTogether(List<SaveFile> files)
    {
        // A record that did not even become a text is no matter of the disk, and holds nobody back.
        var texts = files.FindAll(file => !file.HasFailed);
        IsWritten = texts.Count == 0 || FindPlace() is { } place && TryWrite(texts, place);
        if (IsWritten) Settle();
        else texts.ForEach(file => file.HoldBack());
        hasJustFailed = files.Exists(file => file.HasFailed);
        failures = hasJustFailed ? failures + 1 : 0;
    }

    /// <summary>A folder in which nothing lies that counts, or that would count with the next seal; null while there is none.</summary>
    private string? FindPlace()
    {
        if (IsSettled || Settle()) return next;
        return File.Exists(Path.Combine(next, SaveFile.Seal)) && TryMove(newer, next) ? newer : null;
    }

    private bool TryWrite(List<SaveFile> files, string place)
    {
        IsSettled = false;
        return files.TrueForAll(file => file.WriteNext(place)) && Try(() => File.WriteAllBytes(Path.Combine(place, SaveFile.Seal), []));
    }

    /// <summary>Moves what is sealed in a folder on, and drops what is not. The seal goes last. False while some of it does not move.</summary>
    private bool TryMove(string from, string to, string? previousCopies = null) => Try(() =>
    {
        if (!Directory.Exists(from)) return;
        var seal = Path.Combine(from, SaveFile.Seal);
        var isSealed = File.Exists(seal);
        foreach (var path in Directory.GetFiles(from, "*", SearchOption.AllDirectories).Where(path => path != seal))
        {
            var name = Path.GetRelativePath(from, path);
            if (isSealed) WholeFile.Move(path, Path.Combine(to, name), previousCopies == null ? null : Path.Combine(previousCopies, name));
            else File.Delete(path);
        }
        File.Delete(seal);
    });

    /// <summary>What goes wrong in the same way again is logged once.</summary>
    private bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (problem != exception.Message) Log.e($"save data error:{exception.Message}");
            problem = exception.Message;
            return false;
        }
    }
}
