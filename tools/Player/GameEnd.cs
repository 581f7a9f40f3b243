using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

public static class GameEnd
{
    /// <summary>Takes a game down with its engine, whatever goes wrong in it: the next one begins on clean ground.</summary>
    /// <param name="runsHooks">Whoever saves at the end still does it, while everything lives. Off: the game was killed.</param>
    public static void EndGame(this HeadlessHost host, bool runsHooks) => Steps.TakeAll(
        () => host.Engine.Quit(runsHooks), PlayerArchitecture.Release, AllSingletons.ReleaseAllSingletons, host.Dispose);
}
