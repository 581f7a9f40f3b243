/*
 * Opens the game panel on one level, as normal play or as the daily challenge. Build writes the
 * level and the finished lessons into the save data first, then initialises the resources and
 * reads the level's config, and only then opens the panel.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class PlayScene : Scene
{
    private const string Daily = "daily";

    public override string About => "a level as the player sees it after the deal; the state is the level's number, or daily";

    public override IReadOnlyList<string> States => [.. Enumerable.Range(1, 500).Select(level => $"{level}"), Daily];

    public override IReadOnlyList<string> Samples => ["1", "5", "30", "72", "136", "286", "daily"];

    public override float Seconds => 5;

    public override void Build(Node root, LookOptions options)
    {
        // An empty state and "daily" both give level 72, but only "daily" goes on to
        // OpenChallenge. "136" gives 136, and text that is no number makes int.Parse throw.
        var level = options.State is not ("" or Daily) ? int.Parse(options.State) : 72;
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
        // These lessons come once, on whatever level is the first to have something to explain.
        SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
        foreach (var goal in Enum.GetValues<BonusGoalType>()) SaveDataMgr.S.GetData<GuideData>().Complete(GuideBonusPanel.GetBonusGuideName(goal));
        ResMgr.S.Init();
        var config = PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level);
        if (options.State == Daily) OpenChallenge(config);
        else GameUIHelper.OpenGamePanel(config);
    }

    private static void OpenChallenge(LevelConfig config)
    {
        var deal = PlayerArchitecture.S.GetSystem<LevelSystem>().GetCardData(config);
        deal.name = "20250806";
        // The deal's name doubles as the challenge's date and as the key of the guide map below,
        // so the three have to stay the same string.
        PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().todayChallengeConfig = new() { date = deal.name, task = [802] };
        SaveDataMgr.S.GetData<DailyChallengeData>().SetShowedDCGuide(true);
        SaveDataMgr.S.GetData<DailyChallengeData>().SetShowedDCGuideMap(deal.name);
        GameUIHelper.OpenGamePanel(config, deal, playType: GamePlayType.DailyChallenage);
    }
}
