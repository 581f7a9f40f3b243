/*
 * Plays the book shelf through its real screens, by tapping buttons from the home screen on.
 * GoHome starts the game and waits until the home screen takes touches, OpenBook goes on to one
 * book, and Find looks up the nodes to tap. The constructor sets the level before a test starts
 * the game, and coins are compared with the player's saved items.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The book shelf as the player reaches it from the home screen.</summary>
public sealed class BookScreenTests : PlayerTest
{
    private readonly ScreenPlayer player;

    public BookScreenTests()
    {
        player = new ScreenPlayer(Host);
        Data<LevelsData>().SetCurLevel(35);
    }

    private static BookShelfData Shelf => Data<BookShelfData>();

    private static int Coins => Data<ItemData>().GetItemNum(ItemId.Coin);

    [Fact]
    public void Words_and_complete_books_are_paid_once()
    {
        // With the guide completed, the lesson doesn't get in the way of the taps. The other test
        // leaves it open because it wants the lesson.
        Data<GuideData>().Complete("guide_bookShelf");
        GoHome();
        PlayerArchitecture.S.GetSystem<BookShelfSystem>().SetWordList(PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfig(1)!.words);
        var coins = Coins;
        OpenBook(1);
        // Opening the book pays its ten words at 10 coins each.
        Assert.Equal(coins + 10 * 10, Coins);
        player.TapUntil("the reward", () => Find<BookInfoPanel>("RewardBtn"), () => Shelf.GetBookData(1).receiveAllFind && UIMgr.S.FindPanel<RewardPanel>() == null);
        // The whole book adds 300 to the 100 for the words, so the total is 400.
        Assert.Equal(coins + 100 + 300, Coins);

        // The left arrow becomes active once the view has left book 1.
        player.TapUntil("the next book", () => Find<BookInfoPanel>("RightBtn"), () => Find<BookInfoPanel>("LeftBtn")!.Active);
        player.TapUntil("back", () => Find<BookInfoPanel>("Close"), () => UIMgr.S.FindPanel<BookInfoPanel>() == null);
        OpenBook(1);
        // Three seconds leave time for a second payment, which must not come.
        Host.Run(3);
        Assert.Equal(coins + 100 + 300, Coins);
        // A red dot may stay for another reason, but not together with words that can still be
        // claimed.
        Assert.False(Shelf.IsRedDot() && Shelf.GetCanClaimWordCount() > 0);
    }

    [Fact]
    public void The_lesson_leads_over_the_shelf_into_the_next_level()
    {
        GoHome();
        // The finder returns null as there is nothing to tap: the lesson has to open by itself.
        player.TapUntil("the lesson", static () => null, () => UIMgr.S.FindPanel<GuideBookShelfPanel>() != null);
        player.TapUntil("the shelf", () => Find<HomeWithSwitchPanel>("Bookshelf"), () => UIMgr.S.FindPanel<BookShelfPanel>() != null);
        player.TapUntil("the book", () => UIMgr.S.FindPanel<BookShelfPanel>()?.FindBook(1)?.Node, () => UIMgr.S.FindPanel<BookInfoPanel>() != null);
        player.TapUntil("try it", () => Find<GuideBookShelfPanel>("+TryBtn"), () => UIMgr.S.FindPanel<SelectLevelPanel>() != null);
        Host.Run(1);
        Assert.Null(UIMgr.S.FindPanel<GuideBookShelfPanel>());
        Assert.Null(UIMgr.S.FindPanel<BookShelfPanel>());
        Assert.Null(UIMgr.S.FindPanel<BookInfoPanel>());
    }

    private void GoHome()
    {
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        // The panel exists before it can be used, so the wait also needs noTouch to be false and
        // the inner panel to be there.
        player.TapUntil("the home screen", static () => null, () => UIMgr.S.FindPanel<HomePanel>() is { noTouch: false, homeWithSwitchPanel: not null });
    }

    private void OpenBook(int book)
    {
        player.TapUntil("the shelf", () => Find<HomeWithSwitchPanel>("Bookshelf"), () => UIMgr.S.FindPanel<BookShelfPanel>() != null);
        player.TapUntil("the book", () => UIMgr.S.FindPanel<BookShelfPanel>()?.FindBook(book)?.Node, () => UIMgr.S.FindPanel<BookInfoPanel>() != null);
    }

    /// <summary>
    /// Gives null while the panel is closed or has no such node, so it can be asked again and again
    /// during a wait.
    /// </summary>
    private static Node? Find<T>(string name) where T : AbstractPanel => UIMgr.S.FindPanel<T>()?.Node.FindBelow(name);
}
