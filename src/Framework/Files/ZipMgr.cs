using System.IO.Compression;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Unpacks large archives while the game goes on.</summary>
public sealed class ZipMgr : TSingleton<ZipMgr>
{
    private const long MostUnpackedBytes = 1L << 30;

    /// <summary>Puts the files into a folder, over those of the same name. False, and a line in the log, when that fails.</summary>
    public Task<bool> UnZip(string zipPath, string folder) => Task.Run(() =>
    {
        try
        {
            using var archive = ZipFile.OpenRead(zipPath);
            if (archive.Entries.Sum(entry => entry.Length) > MostUnpackedBytes) throw new InvalidDataException("it is too large");
            archive.ExtractToDirectory(folder, overwriteFiles: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            HostLog.Error($"{zipPath} cannot be unpacked: {exception.Message}");
            return false;
        }
    });
}
