using System.Diagnostics;
using MainGame.Playing;

namespace Cardwise.KillTest;

/// <summary>A file system of its own, XFS, in a file. Its power can be cut: what it has not written by then is gone.</summary>
internal sealed class LoopDisk : IDisposable
{
    private readonly string place = Directory.CreateTempSubdirectory("cardwise-disk-").FullName;

    public LoopDisk()
    {
        Directory.CreateDirectory(Folder);
        using (var image = File.Create(Image)) image.SetLength(400_000_000);
        Run("mkfs.xfs", "-q", Image);
        Mount();
    }

    public string Folder => Path.Combine(place, "mounted");

    private string Image => Path.Combine(place, "image");

    /// <summary>The log is not written either.</summary>
    public void CutPower() => Run("xfs_io", "-x", "-c", "shutdown", Folder);

    public void Return()
    {
        Run("umount", Folder);
        Mount();
    }

    public void Dispose()
    {
        Run("umount", Folder);
        Directory.Delete(place, recursive: true);
    }

    private void Mount() => Run("mount", "-o", "loop", Image, Folder);

    private static void Run(string program, params string[] arguments)
    {
        using var process = Process.Start(program, arguments);
        process.WaitForExit();
        if (process.ExitCode != 0) throw new PlayException($"{program} has failed.");
    }
}
