using MainGame.Playing;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>
/// Tests a feature as a player meets it: <c>Begin(new(Level: 38) { Date = monday })</c>, then tap, wait, move the clock and kill
/// through <see cref="Game"/>. An error in the game's log fails the test, unless <see cref="PlayedGame.AllowError"/> names it.
/// Switches are turned before the beginning, and are back after the test.
/// </summary>
public abstract class PlayedTest : IDisposable
{
    private readonly List<PlayedGame> games = [];

    protected PlayedTest() => PlayerTest.ClearAway();

    /// <summary>The one that was begun last.</summary>
    protected PlayedGame Game => games[^1];

    protected static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    /// <summary>Ask anew after every start: the old record went with its run.</summary>
    protected static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    /// <summary>Another player begins; whoever played before closes his window.</summary>
    protected PlayedGame Begin(SavedGame save)
    {
        games.Find(game => game.IsRunning)?.Close();
        games.Add(new PlayedGame(save));
        return Game;
    }

    /// <summary>An earlier player starts his game again; whoever played meanwhile closes his window.</summary>
    protected void GoBackTo(PlayedGame game)
    {
        games.Find(other => other.IsRunning)?.Close();
        games.Remove(game);
        games.Add(game);
        game.Start();
    }

    public virtual void Dispose()
    {
        Steps.TakeAll([.. games.Select(game => (Action)game.Dispose), Switches.Restore]);
        GC.SuppressFinalize(this);
        games.ForEach(game => game.ThrowIfErrors());
        OpenFiles.AssertNone();
    }
}
