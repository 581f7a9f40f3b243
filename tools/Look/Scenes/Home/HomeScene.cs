/*
 * Starts the app for a player at a chosen level and shows the home screen, or brings out all its
 * tiles for the state "full". Build writes the level, the finished lessons and the language before
 * the app begins, because the start works from them. For "full" it also posts two calls of
 * ShowAll, timed back from the end of the run.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class HomeScene : Scene
{
    private const string Everything = "full";

    public override string About => $"the home screen after the start of the game; the state is the player's level, or {Everything} to see every tile there is";

    public override IReadOnlyList<string> States => [Everything, .. Enumerable.Range(1, 500).Select(level => $"{level}")];

    public override IReadOnlyList<string> Samples => ["full", "4", "12", "22", "40", "46", "68", "81"];

    public override float Seconds => 4;

    public override void Build(Node root, LookOptions options)
    {
        // Neither "full" nor an empty state is a number, so both get level 72. That divides by 12
        // and so brings the DoubleReward item below too, as level 12 does and level 40 does not.
        var level = int.TryParse(options.State, out var chosen) ? chosen : 72;
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
        SaveDataMgr.S.GetData<GuideData>().CompleteAllGuide();
        SaveDataMgr.S.GetData<GuideData>().Complete("guide_bookShelf");
        I18NMgr.S.ChangeLanguage(options.Language);
        if (level % 12 == 0) PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.DoubleReward, 12);
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        if (options.State != Everything) return;
        // Tiles hide themselves again when they look after their feature, hence the second time.
        foreach (var before in new[] { 0.5f, 0.05f })
            ZendaFramework.Timer.S.Post2Scale(_ => ShowAll(), (options.Seconds ?? Seconds) - before);
    }

    private static void ShowAll()
    {
        var home = UIMgr.S.FindPanel<HomePanel>()!;
        // The parent is switched on as well, since a button under an inactive parent would stay
        // out of sight.
        foreach (var button in home.Node.AllBelow<MyButton>(includeInactive: true)) button.Node.Active = button.Node.Parent!.Active = true;
        foreach (var entry in home.Node.AllBelow<HomeEntry>(includeInactive: true).Where(entry => entry is not FootEntry))
        {
            entry.Node.Active = true;
            entry.SlideIn(0);
        }
        // Must come last, so that the tiles just switched on are given their places.
        home.Arrange();
    }
}
