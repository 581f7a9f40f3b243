/*
 * Checks the rules of the book shelf without its screens. Shelf is the system under test, Model
 * holds the books of the current language, and Record is the saved progress that both work on.
 * Tests unlock books with a LevelPass or directly with Unlock, hand in found words through
 * SetWordList, and then ask the system or the record. Words, books and progress belong to one
 * language, so a test that needs another one sets configLanguage before it first uses the model.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class BookShelfTests : PlayerTest
{
    private static BookShelfModel Model => PlayerArchitecture.S.GetModel<BookShelfModel>();

    private static BookShelfSystem Shelf => PlayerArchitecture.S.GetSystem<BookShelfSystem>();

    private static BookShelfData Record => Data<BookShelfData>();

    /// <summary>English books unlock by level 14 and 19.</summary>
    [Theory]
    [InlineData(14, 13, 0, 0)]
    [InlineData(14, 14, 1, 1)]
    [InlineData(15, 15, 1, 0)]
    [InlineData(1, 19, 2, 2)]
    public void Passing_a_level_unlocks_its_books_and_presents_the_last(int current, int passed, int unlocked, int presented)
    {
        Data<LevelsData>().SetCurLevel(current);
        // The model is fetched before the event is sent, so that it is there to hear it.
        _ = Model;
        new LevelPass(passed).Send();
        // A pass of level 19 unlocks both books but presents only book 2. A pass of level 15 still
        // unlocks book 1, which was due at 14, without presenting it.
        Assert.Equal((unlocked, 0), Shelf.GetUnlockAndFinishedBookCount());
        Assert.Equal(presented, Model.unlockBookId);
    }

    [Theory]
    [InlineData("7", 7, 5)]
    [InlineData("8", 0, 0)]
    public void A_lost_shelf_comes_back_only_to_the_listed_player(string player, int unlocked, int finished)
    {
        var shelf = Shelf;
        SaveDataMgr.S.GetGameData().SetUserId(player);
        shelf.TryFixBookShelfData(["7"]);
        Assert.Equal((unlocked, finished), Shelf.GetUnlockAndFinishedBookCount());
    }

    [Fact]
    public void Each_language_has_a_shelf_of_its_own()
    {
        new LevelPass(14).Send();
        Unlock(1);
        // NONSENSE stands in no book and is dropped, so only ONE is recorded.
        Shelf.SetWordList(["ONE", "NONSENSE"]);
        // WordInBook asks for words that are still missing, so it is false for ONE, which has just
        // been found.
        Assert.False(Model.WordInBook("ONE"));
        Assert.True(Model.WordInBook("TWO"));
        Assert.Equal(["ONE"], Record.GetBookData(1).findNewWords);

        Data<LevelsData>().configLanguage = AllLanguage.Spanish;
        // Setting the language alone isn't enough: the event tells the listeners to change over to
        // the other shelf.
        EnumEventSystem.S.Send(EventID.ChangeConfigLanguage);
        Assert.False(Model.IsUnlock());
        Assert.False(Model.WordInBook("TWO"));
        // The price of a word is known even while no book is unlocked.
        Assert.Equal(10, Model.GetWordCoinNum(1));

        Data<LevelsData>().configLanguage = AllLanguage.English;
        EnumEventSystem.S.Send(EventID.ChangeConfigLanguage);
        // The word is still there after the way to Spanish and back.
        Assert.Equal(["ONE"], Record.GetBookData(1).findWords);
    }

    [Fact]
    public void Missing_words_come_ten_at_a_time_and_round_again()
    {
        Unlock(1);
        Unlock(2);
        Shelf.SetWordList(["FOUR"]);
        Shelf.InitSortWordList();
        // Shorter words come first within a book and keep the book's order when equally long. Book
        // 1 has nine left without FOUR, so ARM from book 2 fills the ten.
        Assert.Equal(["ONE", "TWO", "SIX", "TEN", "FIVE", "NINE", "THREE", "SEVEN", "EIGHT", "ARM"], Shelf.GetNextLostWord());
        Shelf.RemoveFindWord("TWO");
        // Removing a word that is not in the list must do no harm.
        Shelf.RemoveFindWord("NONSENSE");
        // Each GetNextLostWord moves on by one batch, so these three lines depend on their order.
        // The last batch has only eight words, and the next call begins again with ONE, now
        // followed by SIX because TWO is gone.
        Assert.Equal("EAR", Shelf.GetNextLostWord()[0]);
        Assert.Equal(8, Shelf.GetNextLostWord().Count);
        Assert.Equal(["ONE", "SIX"], Shelf.GetNextLostWord()[..2]);
    }

    /// <summary>Some books list a word twice, and some words stand in several books.</summary>
    [Theory]
    [InlineData(AllLanguage.Spanish)]
    [InlineData(AllLanguage.Portuguese)]
    public void A_missing_word_is_offered_once_and_goes_when_it_is_found(AllLanguage language)
    {
        Data<LevelsData>().configLanguage = language;
        // All books are needed, as a word may stand in several of them.
        Model.UnlockAllBook();
        Shelf.InitSortWordList();
        var offered = new List<string>();
        while (Shelf.GetNextLostWord() is { } next && !offered.Contains(next[0])) offered.AddRange(next);
        // Offered keeps duplicates, while the expected side is distinct, so a word that was
        // offered twice makes the lists differ.
        Assert.Equal(Model.GetConfigs().SelectMany(book => book.words).Distinct().Order(), offered.Order());
        offered.ForEach(Shelf.RemoveFindWord);
        Assert.Empty(Shelf.GetNextLostWord());
    }

    /// <summary>
    /// ART lacks nothing while DART lacks D. TAR and RAT are equal, and the first one wins. AXY and
    /// ABXY both lack X and Y, and ABXY wins, which uses two of the letters instead of one.
    /// </summary>
    [Theory]
    [InlineData("A R T", "DART ART", "ART")]
    [InlineData("A R T", "TAR RAT", "TAR")]
    [InlineData("A B", "AXY ABXY", "ABXY")]
    public void Hints_at_the_word_that_lacks_the_fewest_letters(string letters, string words, string hint) =>
        Assert.Equal(hint, Shelf.GetNiceMatch(letters.Split(' '), words.Split(' ')));

    [Fact]
    public void A_play_counts_as_the_word_that_a_book_misses()
    {
        Unlock(1);
        // TAN is in no missing list, so the first candidate that a book still lacks is taken. The
        // second argument rules out words, and if none is left to prefer, the first candidate
        // comes back.
        Assert.Equal("TEN", Shelf.TryGetLostWord(["TAN", "TEN", "ONE"]));
        Assert.Equal("ONE", Shelf.TryGetLostWord(["TAN", "TEN", "ONE"], ["TEN"]));
        Assert.Equal("TAN", Shelf.TryGetLostWord(["TAN", "TIN"]));
        // A word with an added S is led back to the book's form, and one that matches nothing
        // comes back unchanged.
        Assert.Equal("HEAD", Shelf.TryGetFormat_ENWord("HEADS"));
        Assert.Equal("HEADSX", Shelf.TryGetFormat_ENWord("HEADSX"));
    }

    [Fact]
    public void The_profile_tells_how_far_the_books_are()
    {
        Unlock(1);
        Shelf.SetWordList(["ONE", "TWO", "THREE"]);
        var (finished, progress) = Shelf.GetBookShelfData_UserInfo();
        Assert.Empty(finished);
        // Three of the ten words make 30 percent.
        Assert.Equal(("Book1", 30), (progress.Single().key, progress.Single().value));
    }

    [Theory]
    [InlineData(AllLanguage.Spanish)]
    [InlineData(AllLanguage.Portuguese)]
    public void A_book_that_lists_a_word_twice_can_be_finished(AllLanguage language)
    {
        Data<LevelsData>().configLanguage = language;
        // First throws if the language has no book with a repeated word, so the test can't pass
        // without one.
        var book = Model.GetConfigs().First(row => row.words.Distinct().Count() < row.words.Length);
        Unlock(book.id);
        // The list contains the repeated word twice, yet the book must count as finished.
        Shelf.SetWordList(book.words);
        Assert.Equal([book.id], Shelf.GetBookShelfData_UserInfo().Finished);
    }

    /// <summary>The toys of an older version had a KITE for the PIPA.</summary>
    [Theory]
    [InlineData("BONECA BOLA KITE CARRINHO PIÃO SCOOTER PELÚCIA BLOCO ROBÔ BALÃO IOIÔ DOMINÓ CORDA PETECA", true)]
    [InlineData("BONECA BOLA KITE CARRINHO PIÃO SCOOTER PELÚCIA BLOCO ROBÔ BALÃO IOIÔ DOMINÓ CORDA", false)]
    public void A_word_that_was_found_counts_for_the_one_that_has_taken_its_place(string found, bool isFinished)
    {
        Data<LevelsData>().configLanguage = AllLanguage.Portuguese;
        // The old words go straight into the record, before the book is unlocked, as if they had
        // been loaded from a save.
        Record.GetBookData(6).findWords = [.. found.Split(' ')];
        Unlock(6);
        // PIPA counts as found in both rows because of KITE. The second row lacks PETECA, so the
        // book is not complete there.
        Assert.False(Model.WordInBook("PIPA"));
        Assert.Equal(isFinished, Shelf.CanTakeReward(6));
        Assert.Equal(isFinished, Shelf.GetBookShelfData_UserInfo().Finished.Contains(6));
    }

    [Fact]
    public void A_whole_book_is_paid_once()
    {
        Unlock(1);
        Shelf.SetWordList(Model.GetConfig(1)!.words);
        Assert.NotNull(Shelf.TakeReward(1));
        // The second call gives null, which means that there is nothing more to pay.
        Assert.Null(Shelf.TakeReward(1));
    }

    /// <summary>Books 1 to 30 are unlocked; some have new words.</summary>
    [Theory]
    [InlineData(10, false, "", 9)]
    [InlineData(10, true, "", 11)]
    [InlineData(10, false, "3 5 12", 5)]
    [InlineData(10, true, "3 5", 5)]
    [InlineData(1, false, "3", null)]
    [InlineData(30, true, "3", null)]
    public void Arrows_lead_to_books_that_have_something_first(int from, bool isForward, string waiting, int? to)
    {
        for (var book = 1; book <= 30; book++) Unlock(book);
        foreach (var book in waiting.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Record.AddFindNewWords(int.Parse(book), "WORD");
        // From 10 backwards with 3, 5 and 12 waiting, 5 is the nearest and 9 to 6 are skipped.
        // Forwards with only 3 and 5 waiting, the way leads back to 5. At book 1 backwards and
        // book 30 forwards the answer is null, even if another book waits.
        Assert.Equal(to, Shelf.FindNeighbour(from, isForward));
    }

    private static void Unlock(int book)
    {
        // The model is fetched first so that it exists when the record changes. Without a
        // LevelPass no book is presented.
        _ = Model;
        Record.SetUnlock(book, true);
    }
}
