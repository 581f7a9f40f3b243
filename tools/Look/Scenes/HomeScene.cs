/*
 * Starts the app for a player at the level in the state and shows the home screen that follows; an
 * empty state means level 72.
 */
using Cardwise.Host;
using MainGame;

namespace Cardwise.Look;

public sealed class HomeScene : Scene
{
    public override string About => "the home screen after the start of the game; the state is the player's level";

    public override IReadOnlyList<string> States => [.. Enumerable.Range(1, 500).Select(level => $"{level}")];

    public override float Seconds => 5;

    public override void Build(Node root, LookOptions options)
    {
        // Written before the app begins, so that the start finds it; a state that is no number
        // throws.
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(options.State.Length > 0 ? int.Parse(options.State) : 72);
        AppLoader.Begin();
    }
}
