/*
 * Checks the layout of a level before it becomes a board. LayoutText reads and writes the file,
 * and Fix then repairs what was read, so the tests call them in that order. The other tests cover
 * the overlap of two cards and the wild cards that SetWildCard puts into a deal.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

public class DealTests
{
    [Fact]
    public void A_layout_survives_its_file()
    {
        // The UID is one more than 2 to the 53rd, which a double cannot hold, so it survives only
        // if it is read as a whole number. The unknown "future" entry must not stop the reading.
        const string file = """
            {"uid":"x","name":"lv12","data":[
              {"layer":1,"posX":-60.5,"posY":0,"word":"QU","cardType":6,"typeExtra":"","cardId":501,"rule":0},
              {"layer":2,"posX":0,"posY":85,"word":"Ñ","cardType":8,"typeExtra":"4","cardId":2,"rule":2,"UID":9007199254740993}],
             "group2RuleDatas":[{"cardIds":[2],"wordList":["AÑO"]}],"wordExtraDatas":["A","",null,"$"],
             "bounsNum":"5_1","future":[1]}
            """;
        // Read takes both the plain and the packed form, so the text makes the full trip before it
        // is repaired.
        var deal = LayoutText.Read(LayoutText.WritePacked(LayoutText.Read(file)));
        deal.Fix();

        Assert.Equal(LayoutText.Write(deal), LayoutText.Write(LayoutText.Read(LayoutText.Write(deal))));
        // The first card has an empty typeExtra and falls back to a normal card, while the seal
        // with its "4" stays.
        Assert.Equal([CardType.Normal, CardType.Seal], deal.data.Select(card => card.cardType));
        Assert.Equal((-60.5f, "Ñ", 9007199254740993), (deal.data[0].posX, deal.data[1].word, deal.data[1].UID));
        Assert.Equal(["A", "$"], deal.wordExtraDatas);
        Assert.Equal(["AÑO"], deal.group2RuleDatas.Single().wordList);
        Assert.Equal((1, "5_1", 0), (deal.wordScoreValue, deal.bounsNum, deal.intName));

        // With the hammer lesson done the card with id 501 is dropped; the plain Fix above kept
        // it.
        deal.Fix(hammerLessonDone: true);
        Assert.Equal(2, Assert.Single(deal.data).cardId);
    }

    [Theory]
    [InlineData("""{}""")]
    [InlineData("""{"data":null,"group2RuleDatas":null,"wordExtraDatas":null}""")]
    public void Missing_lists_are_repaired(string file)
    {
        var deal = LayoutText.Read(file);
        deal.Fix();
        Assert.Equal((0, 0, 0), (deal.data.Count, deal.group2RuleDatas.Count, deal.wordExtraDatas.Count));
    }

    /// <summary>
    /// Positions are rounded, with halves going to the even number: 1.5 and 122.5 become 2 and 122,
    /// which are 120 apart and overlap, while 0.5 and 121.5 become 0 and 122 and do not.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 120, 0, true)]
    [InlineData(0, 0, 121, 0, false)]
    [InlineData(0, 0, 0, 164, true)]
    [InlineData(0, 0, 0, 165, false)]
    [InlineData(0.5f, 0, 121.5f, 0, false)]
    [InlineData(1.5f, 0, 122.5f, 0, true)]
    public void Cards_whose_edges_merely_meet_do_not_overlap(float x1, float y1, float x2, float y2, bool overlap) =>
        Assert.Equal(overlap, GridHelper.AreRectanglesOverlapping(x1, y1, x2, y2));

    /// <summary>Wild cards ease a level; the key of a lock is still needed.</summary>
    [Theory]
    [InlineData("$ A B C", "$$$C")]
    [InlineData("S:Seal:3 K:Key:1 L:Lock:1 A:Slot:A_B B", "SKL$$")]
    [InlineData("K:Key:1 A", "$$")]
    public void Eases_with_two_wild_cards(string cards, string letters)
    {
        // A wild card already in the deal does not count towards the two. Seals and locks are
        // passed over, and so is a key whose lock is in the deal; a key without one may turn wild.
        var deal = Deals.Read(cards);
        deal.SetWildCard(2);
        Assert.Equal(letters, string.Concat(deal.data.Select(card => card.word)));
    }
}
