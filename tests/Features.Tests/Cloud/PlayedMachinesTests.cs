using MainGame.Playing;
using Xunit;

namespace MainGame.Tests;

/// <summary>One account on several machines, whatever the line does.</summary>
public sealed class PlayedMachinesTests : CloudTest
{
    private readonly Dictionary<string, PlayedGame> machines = [];
    private readonly Dictionary<string, string> copies = [];
    private LoopbackServer server = null!;
    private byte[] backup = [];

    /// <summary>
    /// Begins on machine A. A letter closes the window and goes on at that machine, "N" being one where nobody has played. A number
    /// earns so many coins, whose sums tell in the end which steps are in the save and which in Ana's copy.
    /// </summary>
    [Theory]
    // A request of the login is lost.
    [InlineData("level30 1 Ana B 20 lose:login Ana ok B", 20, 1, true)]
    [InlineData("1 Ana B level30 20 lose:login Ana ok away", 20, 1, false)]
    [InlineData("1 Ana N lose:login Ana ok N", 1, 1, false)]
    // Two machines take turns.
    [InlineData("1 Ana B Ana theirs 20 A 300 B", 321, 321, false)]
    [InlineData("1 Ana B Ana theirs A 20 lose:/ B ok level42 300 A", 21, 301, true)]
    [InlineData("1 Ana B Ana theirs A 20 lose:/ B ok level42 300 A ours B", 301, 21, true)]
    [InlineData("1 Ana B Ana theirs A 20 lose:/ B ok level42 300 A neither away A theirs B", 301, 301, false)]
    // The start does not wait for a slow server.
    [InlineData("1 Ana B Ana theirs 20 hold:/login/ A late", 1, 21, true)]
    [InlineData("1 Ana B Ana theirs 20 hold:/login/ A 300 late theirs 4000 away", 4021, 4021, false)]
    [InlineData("1 Ana away hold:/login/ A 20 late away", 21, 21, false)]
    [InlineData("1 Ana unmarked hold:/login/ A 20 late away", 21, 21, false)]
    // The other machine only opens the game.
    [InlineData("1 Ana B Ana theirs A 20 lose:/ B ok A away", 21, 21, false)]
    // It has earned as often as this one, and the player has chosen its save.
    [InlineData("1 Ana B Ana theirs A 20 away lose:/ B ok 10 B ours lose:/ A ok 300 away A", 321, 11, true)]
    // An upload arrives, and its answer does not.
    [InlineData("1 Ana deaf away ok 20 away", 21, 21, false)]
    [InlineData("1 Ana away 20 deaf A ok 300 away", 321, 321, false)]
    [InlineData("1 Ana away 20 killed 300 away", 321, 321, false)]
    // The server loses something.
    [InlineData("1 Ana away backup 20 away put-back away A", 21, 1, true)]
    [InlineData("1 Ana away deleted 20 away", 21, 21, false)]
    // Two accounts on one machine.
    [InlineData("1 Ana B 20 Bea away lose:PUT Ana ours ok Bea neither Ana ours away", 20, 20, false)]
    [InlineData("1 Ana B 20 Bea away Ana neither B", 20, 1, true)]
    // The folder is copied to another machine.
    [InlineData("1 Ana copied 20 A", 21, 21, false)]
    [InlineData("1 Ana copied 20 lose:/ A ok 300 B", 21, 301, true)]
    // A save comes from a version that kept no marks.
    [InlineData("1 Ana away unmarked 20 away", 21, 21, false)]
    [InlineData("1 Ana B Ana theirs A unmarked lose:/ B ok 20 A", 1, 21, true)]
    public void Two_saves_that_have_parted_never_replace_each_other_unasked(string steps, int here, int there, bool isAsked)
    {
        using var own = server = new LoopbackServer();
        SitDownAt("A");
        foreach (var step in steps.Split(' ')) Do(step);
        Game.Step(5);
        var copy = DataHelper.GetDataFromS3(File.ReadAllBytes(copies["Ana"]))!;
        Assert.Equal((here, there, isAsked), (Items.GetCoinNum(), copy.itemDic[ItemId.Coin], Game.IsOpen<ChangeSaveDataPanel>()));
    }

    private void Do(string step)
    {
        switch (step.Split(':'))
        {
            case ["A" or "B" or "N"]:
                CloseWindow();
                SitDownAt(step);
                break;
            case ["Ana" or "Bea"]:
                LogIn(step);
                break;
            case ["ours" or "theirs" or "neither"]:
                Answer(step);
                break;
            case ["away"]:
                LookAway();
                break;
            case ["lose", var requests]:
                Line.Loses = requests;
                break;
            case ["hold", var requests]:
                Line.Holds = requests;
                break;
            case ["late"]:
                Line.LetGo();
                Game.Run(2);
                break;
            case ["deaf"]:
                Line.LosesAnswer = "PUT";
                break;
            case ["ok"]:
                (Line.Loses, Line.LosesAnswer) = (null, null);
                break;
            case ["killed"]:
                Line.Kills = "PUT";
                LookAway();
                Line.Kills = null;
                Game.KillAndStart();
                break;
            case ["backup"]:
                backup = File.ReadAllBytes(copies["Ana"]);
                break;
            case ["put-back"]:
                File.WriteAllBytes(copies["Ana"], backup);
                break;
            case ["deleted"]:
                File.Delete(copies["Ana"]);
                break;
            case ["copied"]:
                CloseWindow();
                Game.Close();
                var folder = Game.Folder;
                SitDownAt("B");
                Game.Close();
                Directory.Delete(Game.Folder, recursive: true);
                FeedBackSystem.DirectoryCopy(folder, Game.Folder, copySubDirs: true);
                Game.Start();
                break;
            case ["unmarked"]:
                Data<GameData>().copyMarks = null;
                Data<GameData>().SetDataDirty();
                break;
            case [var level] when level.StartsWith("level"):
                SetLevel(int.Parse(level[5..]));
                break;
            default:
                Items.AddItem(ItemId.Coin, int.Parse(step));
                break;
        }
    }

    private void CloseWindow()
    {
        var end = Game.Host.Engine.Close();
        Game.WaitUntil("the end", () => end.IsCompleted);
    }

    private void SitDownAt(string name)
    {
        if (machines.TryGetValue(name, out var machine)) GoBackTo(machine);
        else machines[name] = Begin(new(name == "N" ? 1 : 14) { BeforeStart = Connect, Prepare = () => Data<ItemData>().itemMaps[ItemId.Coin] = 0 });

        void Connect()
        {
            server.Connect();
            Line.Install();
        }
    }

    private void LogIn(string name)
    {
        FaceBookHelper.Login(null);
        Game.WaitFor<LoginPanel>();
        Game.EnterAccount(name, Password, isNew: !copies.ContainsKey(name));
        Game.WaitUntilClosed<LoginPanel>();
        copies[name] = Path.Combine(server.Folder, "copies", OutsideServices.Login.Account!.AccountId + ".zip");
        Game.Step(5);
        Game.WaitUntilClosed<LoadingPanel>();
    }

    private void Answer(string answer)
    {
        if (answer != "neither") Game.Tap<ChangeSaveDataPanel>(answer == "theirs" ? "Right" : "Left");
        Game.Tap<ChangeSaveDataPanel>(answer == "neither" ? "Close" : "SaveBtn");
        Game.WaitUntilClosed<ChangeSaveDataPanel>();
        if (answer != "theirs") return;
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>();
    }
}
