/*
 * Checks how bundles and files are fetched over HTTP, with a local server that can be told to
 * fail. The constructor packs the content, moves words/extra from the published folder into the
 * server's table and only then starts the resource manager, which so knows of a bundle that is not
 * on disk. The address is static and outlives a test, so Dispose clears it. The private helpers
 * run frames until a callback or task has ended and give its outcome as a plain value.
 */
using System.Security.Cryptography;
using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

/// <summary>A published program whose bundle "words/extra" lies on a server.</summary>
public sealed class DownloadTests : ContentTest
{
    private readonly FileServer server = new();

    public DownloadTests()
    {
        Write("words/list.txt", "here");
        Write("words/extra/far.txt", new string('x', 5000));
        Publish(1);
        server.Files["words/extra"] = TakeAway("words/extra");
        ResUpdateConfig.RES_WEB_URL = server.Address;
        ResMgr.S.Init();
    }

    [Fact]
    public void A_missing_bundle_is_fetched_and_used()
    {
        Assert.True(ResMgr.S.CheckResReady("list"));
        Assert.False(ResMgr.S.CheckResReady("far"));
        Assert.True(Download("far"));
        Assert.True(ResMgr.S.CheckResReady("far"));
        Assert.Equal(5000, TextAssets.Read("far").Length);
        Assert.False(Download("in no table"));
    }

    [Theory]
    [InlineData("cut off")]
    [InlineData("other bytes")]
    [InlineData("no such file")]
    [InlineData("no address")]
    public void A_download_that_fails_is_told_and_leaves_nothing_behind(string trouble)
    {
        if (trouble == "cut off") server.CutsOff = true;
        // One flipped bit keeps the length, so only a check of the bytes themselves can notice it.
        if (trouble == "other bytes") server.Files["words/extra"][^1] ^= 1;
        if (trouble == "no such file") server.Files.Clear();
        if (trouble == "no address") ResUpdateConfig.RES_WEB_URL = "";

        Assert.False(Download("far"));
        Assert.False(ResMgr.S.CheckResReady("far"));
        Assert.Equal("", TextAssets.Read("far"));
        Assert.Equal("here", TextAssets.Read("list"));
        // A failed fetch is not repeated here: one request is seen, or none where there is no
        // address to ask.
        Assert.Equal(trouble == "no address" ? 0 : 1, server.Requests.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_large_download_goes_on_where_it_was_cut_off(bool ignoresRanges)
    {
        var content = RandomNumberGenerator.GetBytes(1_000_000);
        server.Files["large"] = content;
        server.CutsOff = true;
        var path = Path.Combine(PrivateFolder.Path, "large");
        Assert.NotNull(Fetch());
        // What arrived is not put at the final path, yet it is kept, since the next request asks
        // only for the rest.
        Assert.False(File.Exists(path));

        (server.CutsOff, server.IgnoresRanges) = (false, ignoresRanges);
        Assert.Null(Fetch());
        Assert.Equal(content, File.ReadAllBytes(path));
        // The server sends 500,000 of the 1,000,000 bytes before it aborts. How many arrive is not
        // fixed, so any offset of at least four digits will do.
        Assert.Matches("/large bytes=\\d{4,}-", server.Requests[^1]);

        string? Fetch()
        {
            string? error = null;
            var ended = false;
            HttpDownloaderMgr.S.AddDownloadTask(server.Address + "large", path, null, null, problem => (error, ended) = (problem, true), _ => ended = true);
            RunUntil(() => ended);
            return error;
        }
    }

    [Fact]
    public void A_download_ahead_of_time_runs_alone_and_is_tried_four_times()
    {
        server.Files.Clear();
        Frames(1);
        var download = new PreDownload();
        // The first try starts within this call, which is why the next TryStart is refused. Three
        // repeats after it make four requests.
        var tries = download.Repeat(callback => download.TryStart(["far"], callback), 0);
        Assert.False(download.TryStart(["far"], null));
        RunUntil(() => tries.IsCompleted);
        Assert.Equal(4, server.Requests.Count);
    }

    [Fact]
    public void A_package_is_brought_up_to_date()
    {
        Assert.True(Download("far"));
        Write("words/extra/far.txt", "newer");
        Publish(2);
        server.Files["words/extra"] = TakeAway("words/extra");
        server.Files["words/" + ProjectPathConfig.assetsBundleConfigFile] = TakeAway("words/" + ProjectPathConfig.assetsBundleConfigFile);

        ResUpdateMgr.S.AddPackage(new("words"));
        Assert.True(Result(ResUpdateMgr.S.CheckUpdate()));
        Assert.True(Result(ResUpdateMgr.S.StartUpdate()));
        Assert.False(Result(ResUpdateMgr.S.CheckUpdate()));
        // Init read the table of the first build, so the updated one has to be read before the
        // asset is asked for.
        ResMgr.S.ReloadABTable();
        Assert.Equal("newer", TextAssets.Read("far"));
    }

    public override void Dispose()
    {
        ResUpdateConfig.RES_WEB_URL = "";
        server.Dispose();
        base.Dispose();
    }

    private bool Download(string asset)
    {
        // From the first frame on, what was awaited comes back into the frame loop.
        Frames(1);
        bool? result = null;
        ResMgr.S.TryDownloadRemoteRes([asset], isThere => result = isThere);
        RunUntil(() => result != null);
        return result!.Value;
    }

    private T Result<T>(Task<T> task)
    {
        // Waiting on Result directly would block the thread whose frames the task needs to go on.
        RunUntil(() => task.IsCompleted);
        return task.Result;
    }
}
