namespace Cardwise.Host;

/// <summary>Small files that are replaced in a single step. One that cannot be read is kept aside and never overwritten.</summary>
public static class JsonFile
{
    /// <summary>A new object when there is no file that can be read.</summary>
    /// <param name="read">Throws for what it cannot read.</param>
    public static T Read<T>(string path, Func<byte[], T?> read) where T : class, new()
    {
        if (!File.Exists(path)) return new T();
        try
        {
            return read(File.ReadAllBytes(path)) ?? new T();
        }
        catch (Exception exception) when (exception is not (IOException or UnauthorizedAccessException))
        {
            var aside = $"{path}.{DateTime.UtcNow:yyyyMMddHHmmss}.bad";
            HostLog.Error($"{path} cannot be read ({exception.Message}); it is kept as {aside}.");
            File.Move(path, aside, overwrite: true);
            return new T();
        }
    }

    /// <summary>Whether it worked; a failure is logged.</summary>
    public static bool Write(string path, Action<Stream> write)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            WholeFile.Write(path, write);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error($"{path} was not saved: {exception.Message}");
            return false;
        }
    }
}
