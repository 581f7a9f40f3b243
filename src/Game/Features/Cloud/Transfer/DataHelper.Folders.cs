using ZendaFramework;

namespace MainGame;

/// <remarks>Saves and archives on the disk, for whoever looks into a player's trouble. These throw what the file system throws.</remarks>
public static partial class DataHelper
{
    /// <summary>The destination becomes a folder of the files that lie directly in the source, if there is a source.</summary>
    public static void CopyDirectoryToDirectory(string sourceDirectoryPath, string destinationDirectory)
    {
        if (!Directory.Exists(sourceDirectoryPath)) return;
        var files = ReadFolder(sourceDirectoryPath);
        TryCreateDir(destinationDirectory);
        WriteFolder(destinationDirectory, files);
    }

    public static void ZipCreateFromDirectory(string sourceDirectory, string destinationArchiveFileName) =>
        File.WriteAllBytes(destinationArchiveFileName, MemoryZip.Pack(ReadFolder(sourceDirectory)));

    public static void ZipExtractToDirectory(string sourceZipFullPath, string destinationDirectory) =>
        WriteFolder(destinationDirectory, MemoryZip.Unpack(File.ReadAllBytes(sourceZipFullPath)));

    /// <summary>Makes an empty folder, in place of one that is there.</summary>
    public static void TryCreateDir(string dic)
    {
        if (Directory.Exists(dic)) Directory.Delete(dic, recursive: true);
        Directory.CreateDirectory(dic);
    }

    private static void WriteFolder(string folder, List<(string Name, byte[] Content)> files)
    {
        Directory.CreateDirectory(folder);
        foreach (var (name, content) in files) File.WriteAllBytes(Path.Combine(folder, name), content);
    }
}
