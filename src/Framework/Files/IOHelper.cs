using System.Text;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Whole files. Writing never throws: the result says whether it worked, and a failure is logged.</summary>
public static class IOHelper
{
    public static bool IsFileExist(string path) => File.Exists(path);

    /// <summary>Whether the folder is there, if need be after creating it.</summary>
    public static bool CheckDir(string path, bool create)
    {
        if (create) Directory.CreateDirectory(path);
        return Directory.Exists(path);
    }

    /// <inheritdoc cref="WriteFile(string,byte[],string?)"/>
    public static bool WriteFile(string path, string contents, string? previousCopy = null) =>
        WriteFile(path, Encoding.UTF8.GetBytes(contents), previousCopy);

    /// <summary>
    /// The new content replaces the old one in a single step, so a crash leaves one of the two whole.
    /// The old one can be kept under another path.
    /// </summary>
    public static bool WriteFile(string path, byte[] data, string? previousCopy = null)
    {
        try
        {
            WholeFile.Write(path, file => file.Write(data), previousCopy);
            return true;
        }
        catch (Exception exception)
        {
            Log.e($"write {path}: {exception.Message}");
            return false;
        }
    }

    /// <summary>The file as text; null for an empty path. A missing file throws.</summary>
    public static string? ReadFile(string path) => HasPath(path) ? File.ReadAllText(path) : null;

    /// <inheritdoc cref="ReadFile"/>
    public static byte[]? ReadFileBytes(string path) => HasPath(path) ? File.ReadAllBytes(path) : null;

    /// <summary>Whether there was a file to delete.</summary>
    public static bool DeleteFile(string path)
    {
        if (!File.Exists(path)) return false;
        File.Delete(path);
        return true;
    }

    private static bool HasPath(string path)
    {
        if (!string.IsNullOrEmpty(path)) return true;
        Log.e("read file: the path is empty");
        return false;
    }
}
