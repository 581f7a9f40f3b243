/*
 * Checks how saves travel to and from a store of copies, and in and out of an archive on the disk.
 * OtherServer stands in for the network or for the outside service, notes each request and keeps
 * the last body that was put to it. The tests start an asynchronous transfer through Finish, which
 * runs the host until the task is done, and then compare the notes and the kept bytes with what
 * should have been sent.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class TransferTests : PlayerTest
{
    [Theory]
    [InlineData("https://example.com/copy?ticket=1", true)]
    [InlineData("http://127.0.0.1:5080/copy?ticket=1", true)]
    [InlineData("http://localhost/copy?ticket=1", true)]
    [InlineData("http://example.com/copy?ticket=1", false)]
    [InlineData("http://127.0.0.1.example.com/copy?ticket=1", false)]
    [InlineData("http://localhost@example.com/copy?ticket=1", false)]
    public void A_ticket_or_token_never_travels_in_the_clear(string url, bool isSent)
    {
        var other = new OtherServer();
        HTTPRequest.Network = new HttpMessageInvoker(other);
        Assert.Equal(isSent, Finish(() => DataHelper.UploadToS3(url, [1])));
        Assert.Equal(isSent, Finish(() => DataHelper.GetS3Data(url)) != null);
        Data<GameData>().SetServerToken("his");
        Assert.Equal(isSent, Finish(() => MirthNetHelper.CreatGetRequest(url).AsPlayer().GetResponse()) != null);
        // Three calls were made, so a permitted address is asked three times. A refused one must
        // not reach the handler even once, since the ticket is already in the address.
        Assert.Equal(isSent ? 3 : 0, other.Asked.Count);
    }

    [Fact]
    public void A_server_that_keeps_copies_by_id_gets_the_save_and_then_the_word_that_it_is_whole()
    {
        var other = new OtherServer();
        OutsideServices.Server = other;
        Data<GameData>().SetServerToken("his");
        Data<LevelsData>().SetCurLevel(9);
        Assert.True(Finish(() => DataHelper.SaveToS3("123456789")));
        // The old copy is asked for first, and the word that the upload is whole comes only after
        // the bytes have arrived at /copy.
        string[] steps = ["/api/user/data-archive/download-url/", "/api/user/data-archive/uploads-pre/", "/copy", "/api/user/data-archive/uploads-ok/"];
        Assert.Equal(steps, other.Asked.Select(asked => asked.Path));
        Assert.Equal(9, DataHelper.GetDataFromS3(other.Copy)!.curLevel);
        Assert.Equal("77", Preferences.GetText("SaveDataCallBack_RecoverTime"));
        Assert.Equal(("123456789", "/copy?ticket=1", 77), Finish(() => DataHelper.GetDownloadUrl("123456789")));
        // One byte is no readable save. SaveToS3 then has to fail and leave that byte where it is,
        // instead of writing over a copy that it cannot judge.
        other.Copy = [1];
        Assert.False(Finish(() => DataHelper.SaveToS3("123456789")));
        Assert.Equal([1], other.Copy);
    }

    [Fact]
    public void A_save_comes_out_of_an_archive_on_the_disk_as_it_went_in()
    {
        SaveDataMgr.S.TrySaveNow();
        var (copy, zip, unpacked) = (PrivateFolder.Combine("copy"), PrivateFolder.Combine("save.zip"), PrivateFolder.Combine("unpacked"));
        FeedBackSystem.DirectoryCopy(DataHelper.PersistentCachePath, copy, copySubDirs: true);
        // The stale file exists only in the target, so the comparison at the end, which includes
        // file names, fails unless the second copying clears it away.
        File.WriteAllText(Path.Combine(copy, "stale"), "");
        DataHelper.CopyDirectoryToDirectory(DataHelper.PersistentCachePath, copy);
        DataHelper.ZipCreateFromDirectory(copy, zip);
        DataHelper.ZipExtractToDirectory(zip, unpacked);
        Assert.Equal(Read(DataHelper.PersistentCachePath), Read(unpacked));

        static IEnumerable<string> Read(string folder) => Directory.GetFiles(folder).Order().Select(file => Path.GetFileName(file) + File.ReadAllText(file));
    }

    private T Finish<T>(Func<Task<T>> start)
    {
        // The task may need the host's frames to go on, so the host is run until it completes;
        // Result then no longer blocks.
        Host.Step();
        var task = start();
        Assert.True(Host.RunUntil(() => task.IsCompleted));
        return task.Result;
    }

    /// <summary>Says yes to everything, but has no copy before it gets one.</summary>
    private sealed class OtherServer : HttpMessageHandler
    {
        public List<(string Path, byte[]? Body)> Asked { get; } = [];

        public byte[]? Copy { get; set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Asked.Add((request.RequestUri!.AbsolutePath, request.Content == null ? null : await request.Content.ReadAsByteArrayAsync(cancellationToken)));
            if (request.Method == HttpMethod.Put) Copy = Asked[^1].Body;
            if (request is { Method.Method: "GET", RequestUri.AbsolutePath: "/copy" } && Copy != null) return new() { Content = new ByteArrayContent(Copy) };
            // The 404 is a code inside the JSON, while the HTTP status stays 200.
            var code = Copy == null && request.RequestUri.AbsolutePath.Contains("download-url") ? 404 : 200;
            return new() { Content = new StringContent($$"""{ "code":{{code}},"result":{"user":"123456789","url":"/copy?ticket=1","time":77} }""") };
        }
    }
}
