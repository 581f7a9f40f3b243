/*
 * Tests the pools of words that help draws on: words of the player's books, common words and extra
 * long ones. The model must exist before BookUnlock and BookFindWord are sent, since these events
 * change its pools.
 */
using MainGame;
using Xunit;
using ZendaFramework;

namespace Game.Tests.Words;

public sealed class PoolTests : WordTest
{
    private const int BodyParts = 2;

    [Fact]
    public void Help_leads_to_the_words_of_unlocked_books()
    {
        var book = new BookData { id = BodyParts };
        Player.Books.Add(book);
        var model = CreateModel();
        Assert.Empty(model.GetTrueBookWords("HEADS"));

        // The event alone opens the book here; its unlock flag is still false.
        new BookUnlock(BodyParts).Send();
        Assert.Equal(["HEADS"], model.GetTrueBookWords("HEADS"));

        book.unlock = true;
        book.findWords.Add("HEAD");
        new BookFindWord(BodyParts, "HEAD").Send();
        // Once HEAD is found, HEADS no longer comes back, while HEAD still does.
        Assert.Equal(["HEAD"], new[] { "HEAD", "HEADS" }.SelectMany(model.GetTrueBookWords));
    }

    [Fact]
    public void A_pattern_gives_one_word_for_each_first_letter()
    {
        Player.Books.Add(new BookData { id = BodyParts, unlock = true });
        var model = CreateModel();

        Assert.Equal(["HEAD"], model.GetTrueBookWords("H$$$"));
        Assert.Equal(["ARM", "LEG", "TOE", "EYE"], model.GetTrueBookWords("$$$"));
        Assert.Equal(["QUEEN"], model.GetExtraLongWords("QUE$N"));
    }

    [Fact]
    public void Help_is_in_the_language_that_is_played()
    {
        Assets["ES_common"] = List("MESA");
        Player.Books.Add(new BookData { id = 1, unlock = true });
        var model = CreateModel(AllLanguage.Spanish);

        Assert.Equal(["RELAMPAGO"], model.GetTrueBookWords("RELAMPAG$"));
        Assert.Equal(["MESA"], model.GetTrueCommonWords("MES$"));
        // QUEEN is found in English, but must not help a Spanish player.
        Assert.Empty(model.GetExtraLongWords("QUEE$"));
    }
}
