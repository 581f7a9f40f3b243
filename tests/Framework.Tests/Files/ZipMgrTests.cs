/*
 * Unpacks archives from a temporary folder into its res folder and checks both the reported result
 * and the files on disk.
 */
using System.IO.Compression;

namespace ZendaFramework.Tests;

public sealed class ZipMgrTests : EngineTest
{
    private readonly TemporaryFolder folder = new();

    public override void Dispose()
    {
        folder.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("lands/volcano", true)]
    [InlineData("../volcano", false)]
    public void An_archive_fills_its_folder_and_nothing_beside_it(string entry, bool isGood)
    {
        using (var archive = ZipFile.Open(folder.File("pack.zip"), ZipArchiveMode.Create))
        {
            using var content = archive.CreateEntry(entry).Open();
            content.Write("lava"u8);
        }

        Assert.Equal(isGood, UnZip("pack.zip"));
        Assert.Equal(isGood, File.Exists(folder.File("res/lands/volcano")));
        // From inside res, "../volcano" would land exactly here, beside the target folder.
        Assert.False(File.Exists(folder.File("volcano")));
        Assert.False(UnZip("missing.zip"));
    }

    private bool UnZip(string name)
    {
        var work = ZipMgr.S.UnZip(folder.File(name), folder.File("res"));
        // Waiting on the handle blocks for at most 30 seconds, so a stuck task fails the test
        // instead of hanging it, and Result is ready afterwards.
        Assert.True(((IAsyncResult)work).AsyncWaitHandle.WaitOne(TimeSpan.FromSeconds(30)));
        return work.Result;
    }
}
