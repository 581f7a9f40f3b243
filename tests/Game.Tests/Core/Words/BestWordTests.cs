/*
 * Tests how MagicWandModel picks a word from its list and plans which cards to lay for it.
 * CreateWand hands the model a list of words as JSON, Letters turns a deal into card data, and
 * Describe writes the plan in the notation of the deals, so that both can be compared as text.
 */
using MainGame;
using Xunit;
using ZendaFramework;

namespace Game.Tests.Words;

public sealed class BestWordTests : WordTest
{
    /// <summary>
    /// Cards as in <see cref="Board.Deals"/>; the plan names a card's letter and, for a kind of its own, the kind.
    /// </summary>
    [Theory]
    [InlineData("C A T", "CAT", "C A T")]
    [InlineData("C A", "CAT", null)]
    [InlineData("Q U I T", "QUIT", "Q U I T")]
    [InlineData("QU I T E", "QUIT", "QU I T")]
    [InlineData("QU I T", "QUIT", null)]
    [InlineData("C:Head A T C", "CACTI", null)]
    [InlineData("T:Head O T", "TOT", "T:Head O T")]
    [InlineData("T:Head O N", "NOT", null)]
    [InlineData("C $ T", "CAT", "C $ T")]
    [InlineData("T O M:Mirror", "TOO", "T O @:Mirror")]
    [InlineData("$ O T M:Mirror", "TOO", "T O @:Mirror")]
    [InlineData("$ O M:Mirror", "TOO", "$ @:Mirror O")]
    [InlineData("T:Magnet:1 A:Magnet:1 C", "CAT", "C AT:Magnet")]
    [InlineData("O:Magnet:1 O:Magnet:1 T", "TOO", "T OO:Magnet")]
    [InlineData("A:Golden N", "ANNA", null)]
    [InlineData("A:Golden N N", "ANNA", "A N N A")]
    [InlineData("C:Heart A:Heart T", "CAT", "C:Heart A:Heart T")]
    [InlineData("C:Heart A:Heart T:Heart", "CAT", null)]
    [InlineData("C:Heart A T", "CAT", null)]
    [InlineData("O:Heart O Z E M:Mirror", "OOZE", null)]
    [InlineData("O:Head O:Heart Z E M:Mirror", "OOZE", "O:Head O:Mirror Z E")]
    [InlineData("C:Heart A:Heart A:Magnet:1 T:Magnet:1 T", "CAT", "C:Heart A:Heart T")]
    [InlineData("C:Heart T:Heart A:Magnet:1 T:Magnet:1 A", "CAT", "C:Heart A T:Heart")]
    [InlineData("C:Heart A:Heart T:Heart A:Magnet:1 T:Magnet:1 C", "CAT", "C A:Heart T:Heart")]
    public void Plans_a_word_from_the_cards(string cards, string word, string? expected)
    {
        // In these rows QU is one card and cannot serve as a Q with a loose U missing, a Mirror
        // repeats a letter, and joined Magnet cards are laid as one entry, such as AT. A plan
        // holds either two Heart cards or none: one or three for CAT give null.
        var found = CreateWand(word).FindBestMatch(Letters(cards), []);

        Assert.Equal(expected, found.isFind ? Describe(found) : null);
    }

    [Fact]
    public void The_first_word_of_the_list_that_is_not_ignored_wins()
    {
        var wand = CreateWand("CRATE TRACE CAT");
        var cards = Letters("C R A T E");

        // All three words can be laid, and TRACE is as long as CRATE, so only the order of the
        // list and the ignored words decide.
        Assert.Equal("CRATE", wand.FindBestMatch(cards, []).enery!.word);
        Assert.Equal("TRACE", wand.FindBestMatch(cards, ["CRATE"]).enery!.word);
        Assert.False(wand.FindBestMatch(new LettersData(), []).isFind);
    }

    private MagicWandModel CreateWand(string words)
    {
        var list = words.Split(' ').Select(word => new Lengthx(word, word.Length, 0));
        // The reader returns the same text whatever name is asked for. The list stays usable after
        // OnDeinit.
        var wand = new MagicWandModel(Player, _ => System.Text.Json.JsonSerializer.Serialize(list));
        wand.OnInit();
        wand.OnDeinit();
        return wand;
    }

    private static LettersData Letters(string cards) => GameHelper.GetLetterData(Board.Deals.Play(cards).Grid.GetAllItems());

    /// <summary>
    /// Goes by the kind a card has in the plan, not in the deal: the Golden A of ANNA appears twice
    /// as a plain A.
    /// </summary>
    private static string Describe(MagicWandFoundData found) => string.Join(' ', found.letterDatas.Select(entry =>
        entry.usedCardType == CardType.Normal ? entry.letter : $"{entry.letter}:{entry.usedCardType}"));
}
