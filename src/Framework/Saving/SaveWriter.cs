namespace ZendaFramework;

/// <summary>
/// Writes the files of one save point so that a killed game has all of them or none: a prize and the note that it was taken lie in
/// different records. All are written beside their places; from the moment that a seal lies with them they count, and should
/// the game not live to move them, its next start does.
/// </summary>
public sealed class SaveWriter(string folder)
{
    private const string Seal = "sealed";

    /// <summary>For the time that a frame can spare.</summary>
    private const int TooManyBytes = 160_000;

    private readonly string unfinished = Path.Combine(folder, SaveFile.Unfinished);
    private readonly string seal = Path.Combine(folder, SaveFile.Unfinished, Seal);
    private Task writing = Task.CompletedTask;

    public string Folder => folder;

    /// <summary>Nobody may touch a file meanwhile.</summary>
    public bool IsBusy => !writing.IsCompleted;

    /// <summary>Something did not reach the disk, in this or an earlier save point.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Completes the save point at which the last run ended, or drops it if it was not sealed.</summary>
    public void Recover() => Try(() =>
    {
        if (!Directory.Exists(unfinished)) return;
        var isSealed = File.Exists(seal);
        foreach (var path in Directory.GetFiles(unfinished, "*", SearchOption.AllDirectories).Where(path => path != seal))
        {
            if (isSealed) new SaveFile(folder, Path.GetRelativePath(unfinished, path)).PutNextInPlace();
            else File.Delete(path);
        }
        File.Delete(seal);
    });

    /// <summary>
    /// Writes the states that the files have taken: at once, or beside the game's thread if they are long. A file that fails
    /// does not hold back the others.
    /// </summary>
    public void Write(List<SaveFile> files)
    {
        if (files.Sum(file => file.Bytes ?? TooManyBytes) >= TooManyBytes) writing = Task.Run(() => WriteTogether(files));
        else WriteTogether(files);
    }

    public void Wait() => writing.Wait();

    private void WriteTogether(List<SaveFile> files)
    {
        foreach (var file in files) file.WriteNext();
        // A single file takes its place in one step anyway.
        var needsSeal = files.Count(file => !file.HasFailed) > 1;
        if (needsSeal) Try(() => File.WriteAllBytes(seal, []));
        foreach (var file in files) file.PutNextInPlace();
        if (needsSeal) Try(() => File.Delete(seal));
        HasFailed |= files.Exists(file => file.HasFailed);
    }

    private static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"save data error:{exception.Message}");
        }
    }
}
