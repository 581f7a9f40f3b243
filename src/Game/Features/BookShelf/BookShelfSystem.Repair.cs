using ZendaFramework;

namespace MainGame;

/// <remarks>Gives the players whose shelf an old version lost their books back, once each.</remarks>
public sealed partial class BookShelfSystem
{
    public void OnInit() => TryFixBookShelfData(Settings.Section<ShelfRepairSettings>("shelfRepairs").players);

    public void TryFixBookShelfData(List<string> players)
    {
        if (Shelf.fixedBookShelf || !players.Contains(SaveDataMgr.S.GetGameData().uid)) return;
        foreach (var book in (ReadOnlySpan<int>)[1, 2, 4, 5, 6]) Restore(book, isFinished: true);
        foreach (var book in (ReadOnlySpan<int>)[13, 20]) Restore(book, isFinished: false);
        Shelf.SetFixedBookShelf(true);
    }

    /// <summary>A reward that the player has taken since stays taken.</summary>
    private void Restore(int book, bool isFinished)
    {
        Shelf.SetUnlock(book, true);
        Shelf.SetOpened(book, true);
        foreach (var word in Model.GetConfig(book)!.words.SkipLast(isFinished ? 0 : 1)) Shelf.SetFindWord(book, word);
        if (isFinished) Shelf.SetReceive(book, true);
    }
}
