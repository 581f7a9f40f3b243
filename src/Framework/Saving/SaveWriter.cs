namespace ZendaFramework;

/// <summary>
/// Writes the files of one save point so that the disk has all of them or none: a prize and the note that it was taken lie in
/// different records. All are written beside their places; from the moment that a seal lies with them they count, and what
/// could not be moved, by this run or a killed one, gets to its place before anything else is written.
/// </summary>
public sealed class SaveWriter(string folder)
{
    private const float RetryAfter = 5;

    /// <summary>A backup or a virus scanner may hold a file for a moment, which is nobody's concern.</summary>
    private const int WorryingFailures = 3;

    private readonly string unfinished = Path.Combine(folder, SaveFile.Unfinished);
    private readonly string seal = Path.Combine(folder, SaveFile.Unfinished, SaveFile.Seal);
    private List<SaveFile> unmoved = [];
    private Task writing = Task.CompletedTask;
    private bool isSealed;
    private bool hasJustFailed;
    private float nextTry;
    private int failures;

    public string Folder => folder;

    /// <summary>Something does not reach the disk, however often it is tried.</summary>
    public bool HasFailed => failures >= WorryingFailures;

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

    /// <summary>
    /// Completes the save point at which the last run ended, or drops it if it was not sealed. False when some file does not move
    /// yet.
    /// </summary>
    public bool Recover() => Try(() =>
    {
        unmoved = [];
        if (!Directory.Exists(unfinished)) return;
        isSealed = File.Exists(seal);
        foreach (var path in Directory.GetFiles(unfinished, "*", SearchOption.AllDirectories).Where(path => path != seal))
        {
            if (isSealed) unmoved.Add(new SaveFile(folder, Path.GetRelativePath(unfinished, path)));
            else File.Delete(path);
        }
        MoveSealed();
    }) && unmoved.Count == 0;

    /// <summary>Writes the states that the files have taken, beside the game's thread: the disk may take longer than a frame.</summary>
    public void Write(List<SaveFile> files) => writing = Task.Run(() => WriteTogether(files));

    public void Wait() => writing.Wait();

    private void WriteTogether(List<SaveFile> files)
    {
        // A record that did not even become a text is no matter of the disk, and holds nobody back.
        var texts = files.FindAll(file => !file.HasFailed);
        if (MoveSealed() && texts.TrueForAll(file => file.WriteNext()) && TrySeal(texts)) MoveSealed();
        else texts.ForEach(file => file.HoldBack());
        hasJustFailed = files.Exists(file => file.HasFailed);
        failures = hasJustFailed ? failures + 1 : 0;
    }

    private bool TrySeal(List<SaveFile> files)
    {
        // A single file takes its place in one step anyway.
        isSealed = files.Count > 1;
        if (isSealed && !Try(() => File.WriteAllBytes(seal, []))) return false;
        unmoved = files;
        return true;
    }

    /// <summary>False while some of it cannot take its place.</summary>
    private bool MoveSealed()
    {
        unmoved.RemoveAll(file => file.PutNextInPlace());
        if (unmoved.Count == 0 && isSealed) isSealed = !Try(() => File.Delete(seal));
        return unmoved.Count == 0 && !isSealed;
    }

    private static bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"save data error:{exception.Message}");
            return false;
        }
    }
}
