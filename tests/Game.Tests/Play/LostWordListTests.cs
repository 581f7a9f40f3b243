/*
 * Plays level 30 of the running game and checks its list of lost words: how it opens and closes,
 * whether its words fit, and when a word counts as spelled by the open cards. Begin starts the
 * game with a language and an optional Prepare step, and Robot.GoToLevel brings it to the board.
 * Checks then look for nodes by path on the play screen. The spelling test overwrites the letters
 * of dealt cards, so it does not depend on the deal.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class LostWordListTests : PlayedTest
{
    [Fact]
    public void The_list_lies_over_the_cards_in_the_tray_and_no_tap_on_it_reaches_them()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        var (board, grid) = (Game.Find<GamePanel>()!.Board, Game.Find<GamePanel>()!.Run.Board.Grid);
        // Takes the first showing card until four are in the tray; the half second lets each move
        // finish before the next card is looked up.
        while (grid.selectCards.Count < 4)
        {
            Game.Tap(board.GetMono(grid.GetShowCards()[0]).Node);
            Game.Run(0.5f);
        }
        Game.Tap<GamePanel>("LostWordBtn");
        Game.Run(0.5f);
        // Loops over a copy, because a tap that did get through would take its card out of
        // selectCards during the loop.
        foreach (var card in grid.selectCards.ToArray()) Game.Host.Tap(board.GetMono(card).Node);
        Assert.Equal((4, true), (grid.selectCards.Count, Game.Sees<GamePanel>("LostWords")));
        // Each way must close the list. The first one has closed it already, so the second round
        // opens it again before trying the submit button.
        foreach (var way in new[] { "CloseLostWordBtn", "SubmitBtn" })
        {
            if (!Game.Sees<GamePanel>("LostWords")) Game.Tap<GamePanel>("LostWordBtn");
            Game.Tap<GamePanel>(way);
            Assert.False(Game.Sees<GamePanel>("LostWords"), way);
        }
    }

    [Fact]
    public void A_double_click_on_its_button_counts_once()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        // Each round taps twice, 0.2 seconds apart, at the same place. If both counted, the list
        // would be back in its former state. The half second at the end makes the next round a
        // separate click.
        foreach (var isOpen in new[] { true, false, true })
        {
            Game.Tap<GamePanel>("LostWordBtn");
            Game.Run(0.2f);
            Game.Host.Tap(Game.Host.Engine.Pointer.Position);
            Assert.Equal(isOpen, Game.Sees<GamePanel>("LostWords"));
            Game.Run(0.5f);
        }
    }

    /// <summary>Only the widest words shrink, such as SNOWBOARD, and nobody sees it.</summary>
    [Theory]
    [InlineData(AllLanguage.English)]
    [InlineData(AllLanguage.Spanish)]
    [InlineData(AllLanguage.Portuguese)]
    public void All_words_have_a_gap_between_them_and_their_size(AllLanguage language)
    {
        Begin(new(Level: 30) { Language = language });
        Game.Robot.GoToLevel();
        Game.Tap<GamePanel>("LostWordBtn");
        const float gap = 16, unseen = 0.9f;
        var places = Sight.Find(Game.Find<GamePanel>()!.Node, "LostWords/Words").Single().Children;
        // The room for a word is the distance between two neighbouring places less a gap of 16. A
        // word passes while nine tenths of its natural width fit, so with a room of 180 it may be
        // up to 200 wide. The lower limit of 1 catches a label that measures nothing.
        var room = places[1].AnchoredPosition.X - places[0].AnchoredPosition.X - gap;
        var label = places[0].Get<MyText>()!;
        Assert.All(PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfigs().SelectMany(book => book.words), word =>
        {
            label.Value = word;
            Assert.InRange(unseen * label.PreferredSize.X, 1, Math.Min(room, label.Node.Width));
        });
        // Overlapping places would make the measured room meaningless, so no two may share a
        // position.
        Assert.Equal(places.Count, places.Select(place => place.Position).Distinct().Count());
    }

    /// <summary>Every open card that is not named shows an X; the stock's top card is turned at the end.</summary>
    [Theory]
    [InlineData(AllLanguage.English, "ONE", "O E", "N", false, true)]
    [InlineData(AllLanguage.English, "THREE", "T H R E", "X", false, false)]
    [InlineData(AllLanguage.English, "SEVEN", "S E V $ N", "X", true, true)]
    [InlineData(AllLanguage.English, "FIVE", "F:Heart I V E", "F", false, true)]
    [InlineData(AllLanguage.English, "NINE", "N:Heart N I E", "N", false, true)]
    [InlineData(AllLanguage.English, "ONE", "O:Golden N:Golden E:Golden", "N", false, true)]
    [InlineData(AllLanguage.English, "ONE", "O:Golden N:Golden E:Golden O:Heart", "N", false, true)]
    [InlineData(AllLanguage.English, "ONE", "O:Silver N:Silver E:Silver", "X", false, false)]
    [InlineData(AllLanguage.English, "ONE", "O:Silver N:Golden E:Golden", "X", true, true)]
    [InlineData(AllLanguage.Spanish, "TÍO", "T I O", "X", true, true)]
    [InlineData(AllLanguage.Spanish, "PREVISIÓN", "P R E V I S I N", "O", false, true)]
    [InlineData(AllLanguage.Portuguese, "TUBARÃO", "T U B A R O", "A", false, true)]
    [InlineData(AllLanguage.Portuguese, "NATAÇÃO", "N A T A A O", "C", false, true)]
    public void A_word_is_green_and_counted_while_the_open_cards_spell_it(
        AllLanguage language, string word, string cards, string next, bool isSpelled, bool isSpelledThen)
    {
        // With all other words found, only this word can light the dot or stand first in the list.
        Begin(new(Level: 30) { Language = language, Prepare = () => FindAllBut(word) });
        Game.Robot.GoToLevel();
        var (screen, board) = (Game.Find<GamePanel>()!, Game.Find<GamePanel>()!.Run.Board);
        var open = board.Grid.GetMagicCards();
        foreach (var (i, card) in open.Index())
        {
            // Each part is a letter with an optional card type, as in "F:Heart". Open cards beyond
            // the end of the text become X: "O E" gives O, E and then only X. THREE with "T H R E"
            // is not spelled, because one E cannot serve twice.
            var parts = (cards.Split(' ').ElementAtOrDefault(i) ?? "X").Split(':');
            card.SetWord(parts[0]);
            if (parts.Length > 1) board.Grid.ChangeCardType(card, Enum.Parse<CardType>(parts[1]), "");
        }
        // The other stack shows an X so that it adds no useful letter. The top card of the left
        // stack gets the letter that the later tap brings into play.
        board.Extra.rightCardStack[^1].SetWord("X");
        (board.Extra.leftCardStack[^1].rule3Showed, board.Extra.leftCardStack[^1].data.word) = (true, next);
        // The letters were set directly on the cards, so the screen is told to look again before
        // the dot is read.
        EnumEventSystem.S.Send(EventID.CardMoveYouCanRefresh);
        Assert.Equal(isSpelled, Game.Sees<GamePanel>("LostWordBtn/Dot"));
        // Turning the card can complete the word: O and E lack an N, which this tap supplies. It
        // can also change nothing, as when THREE gets an X.
        Game.Tap(screen.Board.GetMono(board.Extra.leftCardStack[^1]).Node);
        Assert.Equal(isSpelledThen, Game.Sees<GamePanel>("LostWordBtn/Dot"));
        Game.Tap<GamePanel>("LostWordBtn");
        var label = Sight.Find(screen.Node, "LostWords/W1").Single().Get<MyText>()!;
        Assert.Equal((word, isSpelledThen), (label.Value, label.Color == Styles.Color("#2B7F3E")));
    }

    /// <summary>
    /// Marks the words of all configured books as found, except those equal to the given one. The
    /// comparison is exact, so accents count: TIO would not spare TÍO.
    /// </summary>
    private static void FindAllBut(string word)
    {
        var shelf = Data<BookShelfData>();
        foreach (var book in PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfigs())
            foreach (var other in book.words)
                if (other != word) shelf.SetFindWord(book.id, other);
    }
}
