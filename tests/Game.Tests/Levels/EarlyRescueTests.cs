/*
 * Deals tiny boards with the settings of level 4 and counts the events that the game sends when no
 * word is left. Open builds the deal with Card: the letters lie in one row, with an optional card
 * beneath the first and an optional hidden pile. Listening starts before Open, so nothing sent
 * early is missed.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class EarlyRescueTests : PlayerTest
{
    /// <summary>Nothing else helps a new player whose last letters spell nothing.</summary>
    [Theory]
    [InlineData("X Q", 1)]
    [InlineData("X Q T", 1, "A")]
    [InlineData("A E E N S T", 0)]
    // The one beneath comes free in time for BAD, but too late for CAW.
    [InlineData("B D", 0, null, "A")]
    [InlineData("W C", 1, null, "A")]
    public void A_first_level_without_words_begins_anew(string letters, int restarts, string? inHiddenPile = null, string? beneathFirst = null)
    {
        var heard = Listen(EventID.GameRestart);
        Open(letters, inHiddenPile, beneathFirst);
        Host.Run(7);
        Assert.Equal(restarts, heard.Count);
    }

    [Fact]
    public void The_last_word_is_praised_before_the_game_says_that_none_is_left()
    {
        var (praise, toasts, restarts) = (Listen(EventID.WordsOfEncouragement), Listen(EventID.DialogTxt), Listen(EventID.GameRestart));
        Open("C H A R I O T X");
        Host.Run(3);
        var screen = UIMgr.S.FindPanel<GamePanel>()!;
        // Taps C H A R I O T in the order of the card ids and skips the last card, X, which then
        // remains without a word.
        foreach (var card in screen.Run.Board.GetPlayable().OrderBy(card => card.data.cardId).SkipLast(1)) Host.Tap(screen.Board.FindMono(card)!.Node);
        Host.Run(0.5f);
        Host.Tap(screen.Submit.Node);

        // Counted from the submit: praise alone by 1.5, the notice by 2.5, no restart yet at 5.5,
        // and one by 6.5.
        Host.Run(1.5f);
        Assert.Equal((1, 0), (praise.Count, toasts.Count));
        Host.Run(1);
        Assert.StartsWith("There are no words left", Assert.Single(toasts));
        Host.Run(3);
        Assert.Empty(restarts);
        Host.Run(1);
        Assert.Single(restarts);
    }

    private static void Open(string letters, string? inHiddenPile = null, string? beneathFirst = null)
    {
        var deal = new GridData { data = [.. letters.Split(' ').Select((letter, i) => Card(2, i, letter))] };
        if (beneathFirst != null) deal.data.Add(Card(1, 0, beneathFirst));
        if (inHiddenPile != null) deal.wordExtraDatas.Add(inHiddenPile);
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(4), deal);
    }

    /// <summary>
    /// Columns are 130 apart with column 3 at 0, so column 0 lies at -390. Ids stay distinct for up
    /// to ten columns: layer 2, column 7 gives 27.
    /// </summary>
    private static CardData Card(int layer, int column, string letter) =>
        new(layer, 130 * (column - 3), 0, letter, CardType.Normal, "", column, LetterRule.Fixed) { UID = 10 * layer + column };
}
