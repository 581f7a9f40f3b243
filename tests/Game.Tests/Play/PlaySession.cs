using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>One run of the program, on a level. It ends as if it had been killed.</summary>
internal sealed class PlaySession : IDisposable
{
    /// <param name="newLesson">The only lesson that the player does not know.</param>
    public PlaySession(string folder, int level, string newLesson = "")
    {
        Host = new HeadlessHost(folder);
        try
        {
            SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(level);
            SaveDataMgr.S.GetGameData().SetShowRate(true);
            AppLoader.Begin();
            StartOffers.Decline().Forget();
            Wait("the home screen", () => UIMgr.S.IsBackHomePanel() && UIMgr.S.FindPanel<HomePanel>() != null);
            SaveDataMgr.S.GetData<LandData>().SetCurBg(PlayerArchitecture.S.GetSystem<LandSystem>().GetCurBgIdByCurLevel());
            KnownLessons.Learn(newLesson);
            GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level));
            Wait("the deal", () => UIMgr.S.FindPanel<GamePanel>() is { Run: not null } screen && screen.CanTouch());
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public HeadlessHost Host { get; }

    public static GamePanel Screen => UIMgr.S.FindPanel<GamePanel>()!;

    public static VantleGrid Grid => Screen.Run.Board.Grid;

    public static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    public void Wait(string what, Func<bool> condition) => Assert.True(Host.RunUntil(condition), $"No end of the wait for {what}.");

    /// <summary>Taps a part of the play screen and waits until it can be touched again.</summary>
    public void Tap(Node node)
    {
        Host.Tap(node);
        Host.Run(0.2f);
        Wait("the screen", () => Screen.CanTouch() || Screen.Run.IsOver);
    }

    public void Strike(BaseCard card)
    {
        Items.AddItem(ItemId.Hammer, 1);
        Tap(Screen.HammerButton.Node);
        Tap(Screen.Board.GetMono(card).Node);
    }

    public void Dispose() => Host.EndGame(runsHooks: false);
}
