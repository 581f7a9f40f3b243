/*
 * Uses boosters through real taps on level 60 and checks that one item pays for one use, that no
 * coins go, and that the result is still there when the game is opened again. Each test keeps its
 * save in a temporary folder of its own, which Dispose deletes. A second PlaySession on the same
 * folder stands for the next start of the game. Screen, Grid and Items are static members of
 * PlaySession, so a read after the reopening concerns the new session.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What the player has paid for works, once, and stays.</summary>
public sealed class BoosterTests : IDisposable
{
    private const int Level = 60;

    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-play-").FullName;

    [Theory]
    [InlineData(ItemId.Wild)]
    [InlineData(ItemId.Hammer)]
    [InlineData(ItemId.Shuffle)]
    [InlineData(ItemId.ShowBest)]
    [InlineData(ItemId.DoubleScore)]
    public void A_booster_is_spent_once_and_its_work_outlives_a_kill(int item)
    {
        string dealt, played;
        using (var session = new PlaySession(folder, Level))
        {
            dealt = Describe();
            PlaySession.Items.AddItem(item, 1);
            // Read after the item is handed out and before the tap: an unchanged sum then shows
            // that the owned item was used and none was bought.
            var coins = PlaySession.Items.GetCoinNum();
            Use(session, item);
            Assert.Equal((0, coins), (PlaySession.Items.GetItemNum(item), PlaySession.Items.GetCoinNum()));
            played = Describe();
            session.Host.Run(0.1f);
        }
        // Without this, a booster that did nothing would pass, as the reopened board would equal
        // the untouched one.
        Assert.NotEqual(dealt, played);
        using (new PlaySession(folder, Level)) Assert.Equal(played, Describe());
    }

    [Fact]
    public void A_level_that_ends_with_the_hammer_ends_once_whatever_is_tapped()
    {
        using var session = new PlaySession(folder, Level);
        // Strikes until one card is left, so five cards take four strikes. The target is looked up
        // anew each time because the last one is gone.
        for (var left = PlaySession.Grid.GetRemainCardCount(); left > 1; left--) session.Strike(PlaySession.Grid.GetHammerCards()[0]);
        var passes = 0;
        EnumEventSystem.S.Register(EventID.LevelPass, (_, _) => passes++);
        PlaySession.Items.AddItem(ItemId.Hammer, 1);
        var coins = PlaySession.Items.GetCoinNum();

        session.Tap(PlaySession.Screen.HammerButton.Node);
        session.Host.Tap(PlaySession.Screen.Board.GetMono(PlaySession.Grid.GetHammerCards()[0]).Node);
        // The array is a snapshot, as a tap can change the tree during the walk; buttons that an
        // earlier tap removed are passed over.
        foreach (var button in PlaySession.Screen.Node.AllBelow<MyButton>().ToArray())
            if (button.IsAlive) session.Host.Tap(button.Node);

        session.Wait("the result", () => UIMgr.S.FindPanel<SettlePanel>() != null);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        Assert.Equal((1, Level + 1, null), (passes, levels.GetCurLevel(), levels.GetSaveData()));
        Assert.True(PlaySession.Items.GetCoinNum() >= coins, "Something was bought for a level that is over.");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static void Use(PlaySession session, int item)
    {
        var screen = PlaySession.Screen;
        switch (item)
        {
            case ItemId.Hammer:
                session.Tap(screen.HammerButton.Node);
                session.Tap(screen.Board.GetMono(PlaySession.Grid.GetHammerCards()[0]).Node);
                break;
            case ItemId.Shuffle:
                session.Tap(screen.Shuffle.Node);
                session.Host.Run(0.5f);
                session.Tap(UIMgr.S.FindPanel<PropUsePanel>()!.Node.FindBelow("Btn")!);
                break;
            case ItemId.ShowBest:
                session.Tap(screen.ShowBest.Node);
                session.Tap(screen.Submit.Node);
                break;
            default:
                session.Tap(item == ItemId.Wild ? screen.Wild.Node : screen.ScoutMul.Node);
                break;
        }
    }

    /// <summary>
    /// Puts the run into one string: letters of the cards not yet cleared, word in the tray, score,
    /// active props and found words. The letters keep the order of the grid, so the same cards in
    /// another order count as a change.
    /// </summary>
    private static string Describe()
    {
        var run = PlaySession.Screen.Run;
        var open = run.Board.Grid.GetAllItems().Where(card => !card.cleared).Select(card => card.data.word);
        return $"{string.Concat(open)} {run.Board.Grid.GetSelectWord().word} {run.score} {string.Join(',', run.Progress.activeProps)} {string.Join(',', run.Progress.findWords)}";
    }
}
