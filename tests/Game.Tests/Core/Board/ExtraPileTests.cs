/*
 * Covers the extra pile beside the board: which letters its cards get, what recalls and purchases
 * cost, and how cards move. Cards leave the end of leftCardStack, the stock, for the end of
 * rightCardStack, the open cards, and from there go into the tray. One card is already open after
 * the deal. Next, Recall and Buy drive the pile directly, while Tap goes through the level as a
 * player would.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>
/// The tests share Terms and change a copy of it where they need more cards or another level.
/// </summary>
public class ExtraPileTests
{
    private static readonly ExtraTerms Terms = new(Count: 3, Level: 500, CurrentLevel: 500);

    /// <summary>The letters as the cards turn over: the first at the deal, the others with this tray.</summary>
    [Theory]
    [InlineData("B C D F G H", "", 500, "A Ñ 3 $", "A N E $ T T", true)]
    [InlineData("B C D F G H", "BCDF", 5, "A", "A Y T T", true)]
    [InlineData("B C D F Y", "BCDF", 5, "A", "A T T", true)]
    [InlineData("B C D", "", 5, "A", "Z A T", true)]
    [InlineData("B C D", "", 500, "A", "A T T", true)]
    [InlineData("G X", "", 500, "D", "A I N D T", true)]
    [InlineData("B Z", "", 500, "A", "C D A T", false)]
    [InlineData("B Z", "", 500, "A", "E B R A", true)]
    [InlineData("G X:Golden", "", 500, "D", "D T T", true)]
    public void A_card_gets_the_letter_that_helps(string deal, string tray, int level, string fixedLetters, string letters, bool isEnglish)
    {
        // The two words decide which letter helps: with B C D F in the tray the pile gives Y, the
        // one letter that BCDYF still lacks, unless a Y is already on the board.
        var words = new TestWords { LongWord = "BCDYF", CommonWord = "CZBD", IsEnglish = isEnglish };
        var board = Deals.Play(deal, words, Terms with { Count = 10, Level = level }, fixedLetters.Split(' '));
        foreach (var letter in tray) board.Tap(board.GetPlayable().Find(card => card.data.word == letter.ToString())!);

        while (board.Extra.rightCardStack.Count < letters.Split(' ').Length) Assert.True(board.Extra.Next());
        // The open cards lie in the order in which they were turned, so the joined letters show
        // the sequence in time.
        Assert.Equal(letters, string.Join(' ', board.Extra.rightCardStack.Select(card => card.data.word)));
    }

    [Fact]
    public void Recalls_and_purchases_cost_more_each_time()
    {
        var pile = Deals.Play("A B C D", extra: Terms with { Count = 12 }).Extra;
        List<int> paid = [];
        // A purchase is refused while the stock still has cards, and Pay is not even called, or
        // its price would head the list below.
        Assert.False(pile.Buy(Pay));
        while (pile.Next()) { }
        // A payment that fails must leave the price alone, so the next recall still costs 10.
        Assert.False(pile.Recall(_ => false));
        while (pile.Recall(Pay)) { }
        // The price climbs by 5 from 10 and stops at 50. Twelve open cards allow eleven recalls,
        // because the last one has to stay open.
        Assert.Equal([10, 15, 20, 25, 30, 35, 40, 45, 50, 50, 50], paid);
        Assert.Equal((11, 1), (pile.leftCardStack.Count, pile.rightCardStack.Count));
        Assert.Equal((1, 12), (pile.showCardTime, pile.maxShowCardTime));

        paid.Clear();
        for (var i = 0; i < 5; i++)
        {
            // The stock has to be used up before each purchase, which then brings five new cards.
            while (pile.Next()) { }
            Assert.True(pile.Buy(Pay));
            Assert.Equal(5, pile.leftCardStack.Count);
        }
        Assert.Equal([150, 300, 600, 1000, 1000], paid);

        bool Pay(int coins)
        {
            paid.Add(coins);
            return true;
        }
    }

    /// <summary>The last open card may go back only while another card of the pile is in use.</summary>
    [Fact]
    public void Its_cards_move_between_stock_waste_and_tray()
    {
        var level = Deals.Play("A B C D", extra: Terms, extraLetters: ["F", "G", "H"]);
        var pile = level.Extra;
        // Index 0 is the bottom of the stock, and only the card at the end can be turned.
        Assert.False(level.Tap(pile.leftCardStack[0]));
        Assert.False(pile.CanCancel());
        level.Tap(pile.leftCardStack[^1]);
        // F lies under G now and cannot be taken.
        Assert.False(level.Tap(pile.rightCardStack[0]));
        level.Tap(pile.rightCardStack[1]);
        Assert.Equal(("G", true), (level.Grid.GetSelectWord().word, pile.CanCancel()));

        // F may go back because G is in the tray, which leaves no open card until G returns.
        pile.Recall(_ => true);
        level.Tap(level.Grid.selectCards[0]);
        Assert.Equal("G", Assert.Single(pile.rightCardStack).data.word);
        // The recalled card went on top of the stock, so F comes before H.
        level.Tap(pile.leftCardStack[^1]);
        Assert.Equal("F", pile.rightCardStack[^1].data.word);
    }

    [Fact]
    public void What_the_tray_gives_back_lies_as_before()
    {
        var level = Deals.Play("A", extra: Terms, extraLetters: ["F", "G", "H"]);
        while (level.Extra.Next()) { }
        BaseCard[] open = [.. level.Extra.rightCardStack];
        // Takes H and then G, so UnselectAll has to put G back first for H to end on top again.
        for (var taken = 0; taken < 2; taken++) level.Tap(level.Extra.rightCardStack[^1]);
        Assert.Equal(2, level.Grid.selectCards.Count);
        level.Grid.UnselectAll();
        Assert.Equal(open, level.Extra.rightCardStack);
    }

    [Theory]
    [InlineData(3, false, false)]
    [InlineData(3, true, true)]
    [InlineData(4, false, false)]
    [InlineData(5, true, false)]
    [InlineData(6, false, true)]
    public void Early_levels_sell_no_cards(int currentLevel, bool demo, bool sells)
    {
        // The pile starts with no cards. Level 3 sells in demo play only, level 5 not even then,
        // and level 6 sells without it.
        var terms = new ExtraTerms(0, currentLevel, currentLevel) { IsDemoPlay = demo };
        Assert.Equal(sells, Deals.Play("A", extra: terms).Extra.CanAdd());
    }
}
