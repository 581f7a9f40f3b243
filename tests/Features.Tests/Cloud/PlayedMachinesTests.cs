using MainGame.Playing;
using Xunit;

namespace MainGame.Tests;

/// <summary>One account on several machines, whatever the line does.</summary>
public sealed class PlayedMachinesTests : CloudTest
{
    private LoopbackServer server = null!;
    private readonly Dictionary<string, PlayedGame> machines = [];
    private byte[] backup = [];

    private string ServersCopy => Directory.GetFiles(Path.Combine(server.Folder, "copies")).Single();

    /// <summary>
    /// A letter closes the window that is open and starts the game on that machine. A number earns so many coins, whose sum tells in the
    /// end what each save holds; "level30" plays on to there. The rest is in <see cref="Do"/>.
    /// </summary>
    [Theory]
    [InlineData("level30 1 login B 20 lose:login login ok B", 20, 1, true)]
    [InlineData("1 login B level30 20 lose:login login ok away", 20, 1, false)]
    [InlineData("1 login B login theirs A 20 lose:/ B ok level42 300 A", 21, 301, true)]
    public void Two_saves_that_have_parted_never_replace_each_other_unasked(string steps, int here, int there, bool isAsked)
    {
        using var own = server = new LoopbackServer();
        Do("A");
        foreach (var step in steps.Split(' ')) Do(step);
        Game.Step(5);
        var copy = DataHelper.GetDataFromS3(File.ReadAllBytes(ServersCopy))!;
        Assert.Equal((here, there, isAsked), (Items.GetCoinNum(), copy.itemDic[ItemId.Coin], Game.IsOpen<ChangeSaveDataPanel>()));
    }

    private void Do(string step)
    {
        switch (step.Split(':'))
        {
            case [{ Length: 1 } machine] when char.IsLetter(machine[0]):
                SitDownAt(machine);
                break;
            case ["login"]:
                FaceBookHelper.Login(null);
                Game.WaitFor<LoginPanel>();
                Game.EnterAccount("Ana", Password, isNew: machines.Count == 1);
                Game.WaitUntilClosed<LoginPanel>();
                Game.WaitUntilClosed<LoadingPanel>();
                Game.Step(5);
                break;
            case [var answer] when answer is "ours" or "theirs" or "neither":
                if (answer == "theirs") Game.Tap<ChangeSaveDataPanel>("Right");
                Game.Tap<ChangeSaveDataPanel>(answer == "neither" ? "Close" : "SaveBtn");
                Game.WaitUntilClosed<ChangeSaveDataPanel>();
                if (answer != "theirs") break;
                Game.WaitFor<LogoPanel>();
                Game.WaitUntilClosed<LogoPanel>();
                break;
            case ["away"]:
                LookAway();
                break;
            case ["lose", var requests]:
                Line.Loses = requests;
                break;
            case ["deaf"]:
                Line.LosesAnswer = "PUT";
                break;
            case ["ok"]:
                (Line.Loses, Line.LosesAnswer) = (null, null);
                break;
            case ["backup"]:
                backup = File.ReadAllBytes(ServersCopy);
                break;
            case ["put-back"]:
                File.WriteAllBytes(ServersCopy, backup);
                break;
            case [var level] when level.StartsWith("level"):
                SetLevel(int.Parse(level[5..]));
                break;
            default:
                Items.AddItem(ItemId.Coin, int.Parse(step));
                break;
        }
    }

    private void SitDownAt(string name)
    {
        if (machines.Count > 0)
        {
            var end = Game.Host.Engine.Close();
            Game.WaitUntil("the end", () => end.IsCompleted);
        }
        if (machines.TryGetValue(name, out var machine)) GoBackTo(machine);
        else machines[name] = Begin(new(Level: 14) { BeforeStart = Connect, Prepare = () => Data<ItemData>().itemMaps[ItemId.Coin] = 0 });

        void Connect()
        {
            server.Connect();
            Line.Install();
        }
    }
}
