/*
 * Opens the game panel on the level that the state names, after marking the lessons in the save
 * data as done so that they don't cover the board.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class PlayScene : Scene
{
    public override string About => "a level as the player sees it after the deal; the state is the level's number";

    public override IReadOnlyList<string> States => [.. Enumerable.Range(1, 500).Select(level => $"{level}")];

    public override float Seconds => 5;

    public override void Build(Node root, LookOptions options)
    {
        // An empty state gives level 72 and "30" gives 30. Text that is no number throws, and the
        // parsed number isn't checked against the 500 levels in States.
        var level = options.State.Length > 0 ? int.Parse(options.State) : 72;
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
        // These lessons come once, on whatever level is the first to have something to explain.
        SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
        foreach (var goal in Enum.GetValues<BonusGoalType>()) SaveDataMgr.S.GetData<GuideData>().Complete(GuideBonusPanel.GetGuideName(goal));
        ResMgr.S.Init();
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level));
    }
}
