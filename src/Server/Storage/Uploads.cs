using Cardwise.Host;

namespace Cardwise.Server;

internal static class Uploads
{
    /// <summary>The file is on the disk when this returns; a crash before that leaves the old one whole.</summary>
    public static void Store(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        WholeFile.Write(path, file => file.Write(content));
    }
}
