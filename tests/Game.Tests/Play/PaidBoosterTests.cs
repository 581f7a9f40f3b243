/*
 * Checks two boosters on late levels: a wild card that is placed must never be lost or doubled
 * when the game ends, and the wand must suggest a word that can be submitted.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class PaidBoosterTests : LateLevelTest
{
    [Theory]
    [InlineData(Late, false, 0)]
    [InlineData(Late, true, 1)]
    [InlineData(Late - 10, false, 1)]
    [InlineData(Late - 10, true, 1)]
    public void A_wild_booster_is_in_the_bag_or_in_the_saved_tray_and_never_in_both(int level, bool isTakenBack, int inBag)
    {
        Open("DOGCAT", level);
        Items.ModifyItem(ItemId.Wild, 1, sendEvent: true);
        Press(Screen.Wild);
        Host.Run(1);
        if (isTakenBack) Press(Screen.Board.GetMono(Assert.Single(Run.Board.Grid.selectCards)));
        // After taking it back the game is killed, otherwise its window is closed.
        Host.Engine.Quit(runsHooks: !isTakenBack);

        // A missing save counts as no wild card. The two numbers must add up to one; on the
        // earlier level the card is back in the bag even when the player left it in the tray.
        var inTray = Levels.GetSaveData()?.baseCardDataList!.Count(card => card is { isWild: true, cleared: false }) ?? 0;
        Assert.Equal((inBag, 1 - inBag), (Items.GetItemNum(ItemId.Wild), inTray));
    }

    [Theory]
    [InlineData("Golden")]
    [InlineData("Silver")]
    public void The_wand_passes_over_a_word_of_copies_only(string kind)
    {
        OpenLaid($"P:{kind} E:{kind} O:{kind} L:{kind} X");
        Assert.True(Screen.ShowBest.TryFindWord());
        // The wand finds letters only, so they are matched to cards and tapped in order. CanSubmit
        // then shows that the word does not consist of golden or silver cards alone.
        foreach (var card in WandSpelling.Spell(WandSpelling.GetCards(Run.Board), Screen.ShowBest.magicWandFoundData.letterDatas)) Run.Board.Tap(card);

        Assert.NotEmpty(Run.Board.Grid.selectCards);
        Assert.Equal(WordRefusal.None, Run.Board.Grid.CanSubmit());
    }
}
