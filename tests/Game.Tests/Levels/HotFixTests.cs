/*
 * Checks how levels from a server get into the game: LevelHotFixDownLoader fetches them,
 * HotFixData keeps them and LevelSystem then deals them. Load answers from a scripted server with
 * enciphered rows and boards, and Finish runs the frames until the download has ended. A set
 * counts as a whole, so one bad entry leaves the stored data empty. The remaining tests cover the
 * draw of the test group, the default level, a documented example and a server that does not
 * answer.
 */
using System.Text.RegularExpressions;
using Cardwise.Host;
using Cardwise.Server;
using Newtonsoft.Json;
using Xunit;

namespace MainGame.Tests;

/// <summary>Levels from a server.</summary>
public class HotFixTests : PlayerTest
{
    /// <summary>
    /// The orangeAmount arrives as extraNum. The foreign $type must not keep the row from being
    /// read as a level.
    /// </summary>
    private const string Row = """{"id":12,"levelConfigName":"new_board","wordScoreValue":90,"orangeAmount":4,"$type":"System.IO.FileInfo"}""";
    private const string Board = """{"data":[{"layer":1,"word":"A"},{"layer":1,"posX":130,"word":"B"}]}""";

    /// <summary>
    /// All the weight lies on b, so the draw is certain to give group B, the one for which Load
    /// offers an address.
    /// </summary>
    private readonly HotFixLevelInfo info = new() { Version = 7, TestValue = "a_0|b_1", Opened = true };

    [Fact]
    public void A_new_version_replaces_levels_of_the_drawn_group()
    {
        // A game of level 12 is saved before the level is replaced; the new version has to discard
        // it.
        Data<LevelsData>().SetSaveData(new LevelSaveData { level = 12 });
        Assert.True(Load(Row, "new_board", Board));

        var levels = PlayerArchitecture.S.GetSystem<LevelSystem>();
        Assert.Equal(HotFixGroup.B, Data<HotFixData>().Group);
        Assert.Equal(("new_board", 90, 4), (levels.GetLevelConfig(12).levelConfigName, levels.GetLevelConfig(12).wordScoreValue, levels.GetLevelConfig(12).extraNum));
        Assert.Equal("AB", string.Concat(levels.GetCardData(levels.GetLevelConfig(12)).data.Select(card => card.word)));
        Assert.True(Data<HotFixData>().GetLoaded(7));
        Assert.Null(Data<LevelsData>().GetSaveData());
    }

    /// <summary>
    /// Each case spoils one thing: a path in the config name, a path in the board's name, no cards,
    /// a null card, text that is no JSON, and a missing config name.
    /// </summary>
    [Theory]
    [InlineData("""{"id":12,"levelConfigName":"../../secret","wordScoreValue":90}""", "new_board", Board)]
    [InlineData(Row, "../new_board", Board)]
    [InlineData(Row, "new_board", """{"data":[]}""")]
    [InlineData(Row, "new_board", """{"data":[null]}""")]
    [InlineData(Row, "new_board", "no json")]
    [InlineData("""{"id":12,"wordScoreValue":90}""", "new_board", Board)]
    public void One_wrong_entry_keeps_everything_out(string row, string name, string board)
    {
        var log = new List<HostLogLevel>();
        HostLog.Written += Note;
        Assert.False(Load(row, name, board));
        // The event outlives this test, so the handler is taken off again.
        HostLog.Written -= Note;
        Assert.Equal([HostLogLevel.Warning], log);
        Assert.Equal((0, 0, false), (Data<HotFixData>().ConfigMap.Count, Data<HotFixData>().GridDataMap.Count, Data<HotFixData>().GetLoaded(7)));

        void Note(HostLogLevel level, string text) => log.Add(level);
    }

    /// <summary>
    /// A lone weight of 1 makes the draw certain. A letter after d, a missing or unreadable weight
    /// and a weight of 0 add nothing; if no weight is left, the group is A.
    /// </summary>
    [Theory]
    [InlineData("", HotFixGroup.A)]
    [InlineData("a_0|b_0|c_0|d_1", HotFixGroup.D)]
    [InlineData("a_0|b_0|c_0|d_0|e_1", HotFixGroup.A)]
    [InlineData("a|b_x|c_1", HotFixGroup.C)]
    [InlineData("a_0|b_0", HotFixGroup.A)]
    [InlineData(null, HotFixGroup.A)]
    public void The_test_group_follows_the_weights(string? weights, HotFixGroup group) => Assert.Equal(group, LevelHotFixDownLoader.DrawGroup(weights));

    [Fact]
    public void A_lookup_that_fails_gives_the_default_level()
    {
        Data<HotFixData>().ConfigMap = null!;
        var config = PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(12);
        Assert.Equal((12, "lv2072"), (config.id, config.levelConfigName));
    }

    [Fact]
    public void The_example_for_whoever_publishes_levels_deals_a_whole_one()
    {
        // Takes the text from the id up to the first closing brace, so the example has to be one
        // flat object on a single line.
        var example = Regex.Match(File.ReadAllText(PackageFolder.Combine("../src/Server/README.md")), "{\"id\": 12.*?}").Value;
        Publish("rows/A.json", $"[{example}]");
        Publish("boards/new12.json", Board);

        Assert.True(Finish(() => new LevelHotFixDownLoader().GetHotFixData(info), atMost: 1));
        var level = PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(12);
        Assert.Equal("new12", level.levelConfigName);
        Assert.InRange(level.extraNum, 1, 40);

        static void Publish(string name, string text)
        {
            var file = PrivateFolder.Combine("Server/levels/" + name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
    }

    [Fact]
    public void A_silent_server_holds_nobody_up()
    {
        // This answer never comes. The loader has to give up by itself within 4 and return null.
        OutsideServices.Server = new ScriptedServer(_ => new TaskCompletionSource<HttpResponseMessage>().Task);
        Assert.Null(Finish(new LevelHotFixDownLoader().GetHotFixInfo, atMost: 4));
    }

    private bool Load(string row, string name, string board)
    {
        var data = new
        {
            code = 200,
            result = new { GridUrlMap = new { B = "/rows" }, BoardData = new Dictionary<string, string?> { [name] = Encipher(board) } },
        };
        var rows = new { GridDataMap = new Dictionary<string, string?> { ["x"] = Encipher(row) } };
        // The general answer names /rows as the address for group B, and asking there gives the
        // rows. The key x is arbitrary, as the level is found by the id inside its row.
        OutsideServices.Server = new ScriptedServer(path => ScriptedServer.Say(JsonConvert.SerializeObject(path == "/rows" ? rows : data)));
        return Finish(() => new LevelHotFixDownLoader().GetHotFixData(info), atMost: 1);
    }

    private T Finish<T>(Func<Task<T>> start, float atMost)
    {
        T result = default!;
        // Whatever waits from here on is continued by the frames.
        Host.Step();
        // The work is continued by frames, so blocking on it here would stop it for good. Receive
        // stores the value while RunUntil keeps the frames going.
        var work = start();
        Receive().Forget();
        Assert.True(Host.RunUntil(() => work.IsCompleted, atMost));
        return result;

        async Task Receive() => result = await work;
    }

    private static string? Encipher(string text) =>
        MirthNetHelper.EncryptSeverString(text, MirthNetHelper.encryptKey, ServerAccess.Current.LevelIv);
}
