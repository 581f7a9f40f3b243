namespace MainGame;

/// <remarks>What the books pay, and the way from one book to the next.</remarks>
public sealed partial class BookShelfSystem
{
    /// <summary>Pays for the words that were found since the player last looked into the book.</summary>
    public (List<string> Words, int Coins) TakeNewWords(int bookId)
    {
        List<string> words = [.. Shelf.GetBookData(bookId).findNewWords];
        if (words.Count == 0) return (words, 0);
        var coins = words.Count * Model.GetWordCoinNum(bookId);
        Shelf.ClearFindNewWords(bookId);
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, coins, ItemReason.BookWords);
        return (words, coins);
    }

    /// <summary>Every word was found, and the reward for the whole book still waits.</summary>
    public bool CanTakeReward(int bookId) => !Shelf.GetBookData(bookId).receiveAllFind && Shelf.GetProgress(bookId) >= 1;

    /// <summary>Gives the player the reward for a complete book, once. Null when there is none to take.</summary>
    public (int Item, int Count)? TakeReward(int bookId)
    {
        if (!CanTakeReward(bookId) || Model.GetConfig(bookId)?.reward is not [var item, var count]) return null;
        Shelf.SetReceive(bookId, true);
        this.GetModel<ItemModel>().AddItem(item, count, ItemReason.WholeBook);
        return (item, count);
    }

    /// <summary>
    /// Where an arrow leads: to the nearest book with something to take, on that side if there is one, else to the next unlocked
    /// book. Null when the arrow's side has no unlocked book.
    /// </summary>
    /// <param name="bookId">The book that is open.</param>
    /// <param name="isForward">The arrow to the right.</param>
    public int? FindNeighbour(int bookId, bool isForward)
    {
        var unlocked = Model.GetConfigs().Select(book => book.id).Where(id => Shelf.GetBookData(id).unlock).ToList();
        var before = unlocked.Where(id => id < bookId).Reverse().ToList();
        var after = unlocked.Where(id => id > bookId).ToList();
        var (ahead, behind) = isForward ? (after, before) : (before, after);
        return ahead.Count == 0 ? null : ahead.Concat(behind).FirstOrDefault(HasSomethingToTake, ahead[0]);
    }

    private bool HasSomethingToTake(int bookId) => Shelf.GetBookData(bookId).findNewWords.Count > 0 || CanTakeReward(bookId);
}
