/*
 * Checks that FolderLock.TryTake gives a folder to one holder at a time and returns null to the
 * next, and that neither a leftover lock file nor a passing reader counts as a holder.
 */
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class FolderLockTests
{
    [Fact]
    public void One_holds_a_folder_at_a_time_and_the_file_left_behind_keeps_nobody_out()
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-");
        using (FolderLock.TryTake(folder.FullName)) Assert.Null(FolderLock.TryTake(folder.FullName));
        using (var next = FolderLock.TryTake(folder.FullName)) Assert.NotNull(next);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Whoever_only_reads_the_file_keeps_nobody_out()
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-");
        FolderLock.TryTake(folder.FullName)!.Dispose();
        var reader = File.OpenRead(Path.Combine(folder.FullName, "lock"));
        // The reader still has the file open when TryTake begins and closes it after 700 ms, so
        // TryTake has to outlast it instead of giving up at once.
        new Thread(() =>
        {
            Thread.Sleep(700);
            reader.Dispose();
        }).Start();
        using (var taken = FolderLock.TryTake(folder.FullName)) Assert.NotNull(taken);
        folder.Delete(recursive: true);
    }
}
