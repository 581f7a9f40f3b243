/*
 * Checks the gift button that plays a wand's word on level 61: who gets it, what it costs and when
 * it goes away. The constructor makes 61 the current level before each test, and a test that needs
 * another sets it again. Gift is null while no button is shown.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class MagicGiftTests : LateLevelTest
{
    private const int GiftLevel = 61;

    public MagicGiftTests() => SetLevel(GiftLevel);

    private static Node? Gift => Part("+AdMagicBtn");

    /// <summary>
    /// The first row meets all conditions. Each other row breaks one: three wands are too many, the
    /// letters hold no word, or level 61 is no longer the next.
    /// </summary>
    [Theory]
    [InlineData(GiftLevel, 2, "PLANET", true)]
    [InlineData(GiftLevel, 3, "PLANET", false)]
    [InlineData(GiftLevel, 0, "QQQQQQ", false)]
    [InlineData(GiftLevel + 1, 0, "PLANET", false)]
    public void It_is_for_a_player_with_few_wands_whose_next_level_holds_a_word(int current, int wands, string letters, bool isOffered)
    {
        SetLevel(current);
        Items.AddItem(ItemId.ShowBest, wands);
        Open(letters, GiftLevel);
        Assert.Equal(isOffered, Gift != null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_first_is_free_and_waits_and_later_ones_cost_a_film(bool isFirst)
    {
        Player.SetIsShowMagicBtnGuide(!isFirst);
        Open("PLANET", GiftLevel);
        // The first gift is still there after 20 seconds. A later one is tapped at 14, because it
        // is gone by 15.
        Host.Run(isFirst ? 20 : 14);
        Host.Tap(Gift!);
        if (!isFirst) WatchFilm();
        WaitForDeal();
        // A word lies ready in the tray and one wand use is counted, though the bag held no wand.
        Assert.Equal((true, 0, 1), (Screen.Submit.IsReady, Items.GetItemNum(ItemId.ShowBest), Run.Progress.showBestNum));
        TapOn<GamePanel>("+ClearBtn");
        Assert.Null(Gift);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_makes_room_for_cards_and_is_gone_after_a_word_or_its_time(bool playsWord)
    {
        Player.SetIsShowMagicBtnGuide(true);
        Open("DOGCAT", GiftLevel);
        Spell("D");
        Assert.Null(Gift);
        TapOn<GamePanel>("+LostWordBtn");
        Assert.NotNull(Part("+LostWords"));
        TapOn<GamePanel>("+ClearBtn");
        Assert.NotNull(Gift);
        Assert.Null(Part("+LostWords"));
        if (playsWord) Play("DOG");
        Host.Run(playsWord ? 1 : 15);
        // Running out of time counts as a rejection, playing a word does not; both count as one
        // trigger.
        Assert.Equal((null, 1, playsWord ? 0 : 1), (Gift, Player.magicGiftTriggerTimes, Player.magicGiftRejectTimes));
    }
}
