/*
 * Base for tests on level 60, with short ways to reach the player's data, the open screen and the
 * tips, and to lay a board card by card. The level is set in the constructor, after that of
 * SmallBoardTest has run and before any test begins.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player who has come far enough for every booster and offer.</summary>
public abstract class LateLevelTest : SmallBoardTest
{
    protected const int Late = 60;

    protected LateLevelTest() => SetLevel(Late);

    protected static GameData Player => SaveDataMgr.S.GetGameData();

    protected static string TrayWord => Run.Board.Grid.GetSelectWord().word;

    /// <summary>
    /// Null when no tip is open, so a test can wait for one or assert that there is none.
    /// </summary>
    protected static string? Tip => UIMgr.S.FindPanel<GameTipPanel>()?.Node.FindBelow("DownTxt")!.Get<MyText>()!.Value;

    protected static Node? Part(string name) => Screen.Node.FindBelow(name, activeOnly: true);

    protected static void SetCoins(int coins) => Items.ModifyItem(ItemId.Coin, coins, sendEvent: true);

    /// <summary>
    /// Makes each later sending of the event throw in this handler, to test what the game does when
    /// a listener fails.
    /// </summary>
    protected static void Break(EventID id) => EnumEventSystem.S.Register(id, (_, _) => throw new InvalidOperationException("A fault that the test has made."));

    protected static void BeginStreak(int grade)
    {
        System<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        Player.SetFullStarLevels(grade);
    }

    /// <summary>Open cards side by side, each written as its letter, or as letter:kind:parameter.</summary>
    protected static GridData Lay(string cards) => new()
    {
        data =
        [
            .. cards.Split(' ').Select(card => card.Split(':')).Select((card, i) => new CardData(
                1, 130 * (i % 7) - 390, -200 * (i / 7), card[0], Enum.Parse<CardType>(card.ElementAtOrDefault(1) ?? "Normal"),
                card.ElementAtOrDefault(2) ?? "", i, LetterRule.Fixed) { UID = Levels.GetUID() }),
        ],
    };

    /// <summary>
    /// Opens the level with the given cards in place of its own and returns once they are dealt.
    /// Lay puts seven in a row, from x -390 to 390; the eighth starts a new row at y -200.
    /// </summary>
    protected void OpenLaid(string cards)
    {
        GameUIHelper.OpenGamePanel(System<LevelSystem>().GetLevelConfig(Late), Lay(cards));
        WaitForDeal();
    }

    protected void Press(Component button)
    {
        Host.Tap(button.Node);
        Host.Run(0.5f);
    }

    protected void WatchFilm()
    {
        Host.Run(3.6f);
        TapOn<HouseCardPanel>("Close");
    }
}
