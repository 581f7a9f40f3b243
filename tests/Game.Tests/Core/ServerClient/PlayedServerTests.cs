/*
 * Plays the game against a server whose levels are files in a folder. A test closes the game,
 * writes version, rows and boards there with Put and starts the game again, so that the start has
 * to fetch them. The tests follow a published level into play, watch when ForceHotFixPanel opens,
 * and delete a player's account. SlowServer wraps the handler in OutsideServices.Server to hold
 * back answers about new levels until the test releases them.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedServerTests : PlayedTest
{
    /// <summary>
    /// The levelConfigName has to match the file name of the board, new_board.json, and the id the
    /// level at which the tests begin.
    /// </summary>
    private const string Row = """[{"id":12,"levelConfigName":"new_board","wordScoreValue":5}]""";
    private const string Board = """{"data":[{"layer":1,"word":"C"},{"layer":1,"posX":130,"word":"A"},{"layer":1,"posX":260,"word":"T"}]}""";

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_published_level_is_downloaded_at_the_start_and_played(bool isOverNetwork)
    {
        // Null without the network: the calls with ?. then do nothing, and the files go to the
        // Server folder inside the game's own folder.
        using var server = isOverNetwork ? new LoopbackServer() : null;
        Begin(new(Level: 12) { BeforeStart = () => server?.Connect() });
        Game.Close();
        var levels = Path.Combine(server?.Folder ?? Path.Combine(Game.Folder, "Server"), "levels");
        Put(levels, "rows/A.json", Row);
        Put(levels, "boards/new_board.json", Board);
        server?.Restart();
        Game.Start();

        Game.Robot.GoToLevel();
        Game.Robot.PlayLevel(solution: ["CAT"]);
        Game.WaitUntil("the next level", () => Data<LevelsData>().GetCurLevel() == 13);
        Assert.DoesNotContain(Game.LogLines, line => line.Contains(Data<GameData>().serverToken));
    }

    [Fact]
    public void Forced_levels_that_cannot_be_loaded_leave_the_game_open()
    {
        Begin(new(Level: 12));
        Game.AllowError("The server cannot answer");
        // These rows are not JSON, so version 1 is announced as forced but cannot be loaded.
        Publish(version: 1, "no rows");
        Game.Robot.GoHome();
        Game.Run(65);
        Assert.False(Game.IsOpen<ForceHotFixPanel>());

        Publish(version: 1, Row);
        Assert.True(Data<HotFixData>().GetLoaded(1));
        // Only the version rises, and the game keeps running, so it has to notice version 2 by
        // itself.
        Put(Path.Combine(Game.Folder, "Server/levels"), "info.json", GetInfo(2));
        Game.WaitFor<ForceHotFixPanel>(atMost: 70);

        void Publish(int version, string rows)
        {
            // The game is closed until all files are written, so that a start never meets half a
            // version.
            Game.Close();
            var levels = Path.Combine(Game.Folder, "Server/levels");
            Put(levels, "info.json", GetInfo(version));
            Put(levels, "boards/new_board.json", Board);
            Put(levels, "rows/A.json", rows);
            Game.Start();
        }

        // With two dollar signs only double braces insert a value; the single ones stay as JSON.
        static string GetInfo(int version) => $$"""{"Version":{{version}},"Forced":true,"TestValue":null}""";
    }

    [Fact]
    public void Nobody_is_asked_to_start_anew_in_vain_or_over_a_level()
    {
        SlowServer server = null!;
        var isSlow = false;
        // The lambda reads isSlow when it runs, so a new value counts from the next start on, and
        // server then points to the newest wrapper.
        Begin(new(Level: 12) { BeforeStart = () => OutsideServices.Server = server = new(OutsideServices.Server) { IsSlow = isSlow } });
        Game.Close();
        var levels = Path.Combine(Game.Folder, "Server/levels");
        Put(levels, "info.json", """{"Version":1,"Forced":true}""");
        Put(levels, "rows/A.json", Row);
        Put(levels, "boards/new_board.json", Board);
        isSlow = true;
        Game.Start();
        server.Answer();
        Game.Run(65);
        Assert.False(Game.IsOpen<ForceHotFixPanel>());

        isSlow = false;
        Game.Restart();
        Put(Path.Combine(Game.Folder, "Server/levels"), "info.json", """{"Version":2,"Forced":true}""");
        // Set on the handler itself, because the game is already running.
        server.IsSlow = true;
        // Not awaited, as it hangs on the held answer. Meanwhile the level opens, so the news of
        // version 2 arrives over an open GamePanel.
        PlayerArchitecture.S.GetSystem<HotFixSystem>().AskForRestart().Forget();
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(12));
        Game.WaitFor<GamePanel>();
        server.Answer();
        Game.Run(2);
        Assert.False(Game.IsOpen<ForceHotFixPanel>());
        Game.Robot.PlayLevel(solution: ["CAT"]);
        // The panel is only put off: it comes after the level without another call from the test.
        Game.WaitFor<ForceHotFixPanel>(atMost: 10);
    }

    [Fact]
    public void Deleting_the_progress_takes_the_profile_and_the_feedback_too()
    {
        Begin(new(Level: 12) { Prepare = () => (Data<GameData>().userName, Data<GameData>().headId) = ("Zoë", 1) });
        // Kept now, so that the old profile can still be asked for once the account is gone.
        var player = Data<GameData>().uid;
        Put(Game.Folder, "feedback/first.json", "{}");
        PlayerArchitecture.S.GetSystem<FeedBackSystem>().SendFeedBack(new(3, 12, new string('x', 501)));
        Game.Run(5);
        // Shows that there is something to delete; otherwise the 404 and the 0 below would prove
        // nothing.
        Assert.Equal((200, 2), (AskForProfile(player), CountSent()));

        UIMgr.S.OpenPanel<DeleteAccountPanel>();
        foreach (var button in (string[])["DeleteBtn", "AcceptBtn", "ContinueBtn"]) Game.Tap<DeleteAccountPanel>(button);
        Game.WaitUntil("the restart", () => Engine.Current.IsRestarting);
        Game.Kill();
        Game.Launch();

        Assert.Equal(404, AskForProfile(player));
        Assert.False(Directory.Exists(Path.Combine(Game.Folder, "feedback")));
        Assert.Equal(0, CountSent());

        // Counts files in the direct subfolders of Server, not those in Server itself or deeper
        // down.
        int CountSent() => Directory.GetDirectories(Path.Combine(Game.Folder, "Server")).Sum(folder => Directory.GetFiles(folder).Length);
    }

    /// <summary>Keeps what it knows of new levels to itself until it is told to answer.</summary>
    private sealed class SlowServer(HttpMessageHandler server) : DelegatingHandler(server)
    {
        private TaskCompletionSource told = new();

        public bool IsSlow { get; set; }

        /// <summary>
        /// IsSlow falls first, so that new requests pass. Then the waiting ones are freed, and a
        /// fresh source is made, since one can be completed only once.
        /// </summary>
        public void Answer()
        {
            IsSlow = false;
            told.SetResult();
            told = new();
        }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // The request goes on only after the wait, so its answer reflects what the server
            // holds at that time.
            if (IsSlow && request.RequestUri!.AbsolutePath.Contains("hot_fix")) await told.Task;
            return await base.SendAsync(request, cancellationToken);
        }
    }

    /// <summary>
    /// Creates the folders that path names and overwrites an existing file, which is how good rows
    /// replace broken ones.
    /// </summary>
    private static void Put(string folder, string path, string text)
    {
        var file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    private int? AskForProfile(string player)
    {
        int? code = null;
        var url = MirthNetHelper.GetRequestUrl("/api/user/userinfo_v2/", new() { ["userid"] = player, ["func"] = "pushuserinfo" });
        MirthNetHelper.CreatGetRequest(url, (_, response) => code = response?.GetCode()).Send().Forget();
        // A missing response leaves the code null, so the wait goes on instead of returning
        // without an answer.
        Game.WaitUntil("the answer", () => code != null);
        return code;
    }
}
