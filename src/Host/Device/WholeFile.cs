namespace Cardwise.Host;

/// <summary>Replaces a file by one that was written beside it, so that a crash leaves the old or the new one whole. Failures throw.</summary>
public static class WholeFile
{
    /// <inheritdoc cref="PutInPlace" path="/param"/>
    public static void Write(string path, Action<FileStream> write, string? previousCopy = null)
    {
        var unfinished = path + ".tmp";
        using (var file = File.Create(unfinished)) write(file);
        PutInPlace(unfinished, path, previousCopy);
    }

    /// <param name="previousCopy">Where the old file is kept. Whoever finds no file after a crash looks there.</param>
    public static void PutInPlace(string finished, string path, string? previousCopy = null)
    {
        if (previousCopy != null && File.Exists(path)) PutInPlace(path, previousCopy);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.Move(finished, path, overwrite: true);
    }
}
