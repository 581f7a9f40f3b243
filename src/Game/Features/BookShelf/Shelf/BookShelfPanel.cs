/*
 * Lays the books out in pages of 24, with three to a shelf, and each shelf is one row of the list
 * view. The position of a book in the filtered list Books, not its id, decides its page and shelf.
 * RefreshPage sets the number of rows for pageIndex, and ShowShelf fills a row when the list view
 * asks for it. Turning a page, a tapped book and the hint all move the view through these methods.
 */
using Cardwise.Host;
using Cardwise.Landscapes;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The books of the present word language, page by page on their shelves.</summary>
[UIInfoConfig(nameof(BookShelfPanel), isNeedRefreshHome: true)]
public sealed class BookShelfPanel : AbstractPanel
{
    private const int BooksOnPage = 24;
    private const int BooksOnShelf = 3;
    private const float HintDelay = 0.2f;

    [Bound] private readonly LandGround bg = null!;
    [Bound] private readonly PaintedLand sunset = null!;
    [Bound] private readonly USimpleListView bookScrollRect = null!;
    [Bound] private readonly PageIndex topPageIndex = null!, bottomPageIndex = null!;
    [Bound] private readonly PageTop top = null!;
    [Bound] private readonly Node unlock = null!;

    private int pageIndex;

    /// <summary>Without those that no level of the word language opens.</summary>
    private List<BookShelfConfig> Books =>
        [.. this.GetModel<BookShelfModel>().GetConfigs().Where(book => SaveDataMgr.S.GetData<LevelsData>().HasLevel(book.unlockLevel))];

    /// <summary>
    /// Rounds up: 24 books give (24 + 23) / 24 = 1 page, 25 give 2, and none give 0.
    /// </summary>
    private int PageCount => (Books.Count + BooksOnPage - 1) / BooksOnPage;

    /// <summary>The book's place on the shelf while it is in view.</summary>
    public BookItem? FindBook(int bookId) => Node.AllBelow<BookItem>().FirstOrDefault(item => item.BookId == bookId);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        bg.Land = this.GetSystem<LandSystem>().GetCurBg();
        sunset.Show(bg.Land, LandView.Whole, "sunset");
        unlock.Active = !this.GetModel<BookShelfModel>().IsUnlock();
        bookScrollRect.SetCellRenderAction(ShowShelf);
        RefreshPage();
        // Not awaited, so the panel is usable while the hint waits for its delay.
        TryGuide().Forget();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        top.ShowWithoutTabs(bookScrollRect.Node, OnBackBtn);
        topPageIndex.Turned += Turn;
        bottomPageIndex.Turned += Turn;
        RegisterEvent<BookItemClick>(click => JumpTo(click.Book));
        foreach (var change in new[] { EventID.BookRewardReceive, EventID.BookFirstOpen, EventID.BookRefresh })
            RegisterEvent(change, (_, _) => bookScrollRect.ForceRefreshListView());
    }

    private void OnBackBtn()
    {
        CloseSelfPanel();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Bookshelf_Return_Click);
    }

    /// <summary>A page begins at its first shelf.</summary>
    private void RefreshPage()
    {
        topPageIndex.Show(pageIndex, PageCount);
        bottomPageIndex.Show(pageIndex, PageCount);
        // The last page may be short. With 30 books, page index 1 has min(24, 30 - 24) = 6 of
        // them, which makes (6 + 2) / 3 = 2 shelves.
        var books = Math.Min(BooksOnPage, Books.Count - pageIndex * BooksOnPage);
        bookScrollRect.SetDataCount((books + BooksOnShelf - 1) / BooksOnShelf);
        bookScrollRect.Jump2Index(0);
    }

    private void ShowShelf(Node shelf, int index)
    {
        var first = pageIndex * BooksOnPage + index * BooksOnShelf;
        // Each read of Books filters the configs anew, so one list serves the whole row.
        var books = Books;
        // Places hidden by an earlier Show(null) must be found too, or they would stay hidden and
        // shift the count of the others. Past the last book, ElementAtOrDefault gives null, which
        // hides the place.
        foreach (var (place, item) in shelf.AllBelow<BookItem>(includeInactive: true).Index()) item.Show(books.ElementAtOrDefault(first + place));
        unlock.MoveToFront();
    }

    private void Turn(int by)
    {
        pageIndex = Math.Clamp(pageIndex + by, 0, PageCount - 1);
        RefreshPage();
    }

    private void JumpTo(int bookId)
    {
        // A book that the filter leaves out has no place here, and the view stays as it is.
        var place = Books.FindIndex(book => book.id == bookId);
        if (place < 0) return;
        // Place 31 is on page 31 / 24 = 1, at 31 % 24 = 7 there, so on shelf 7 / 3 = 2. The page
        // has to be turned first, because RefreshPage goes back to shelf 0.
        if (place / BooksOnPage != pageIndex)
        {
            pageIndex = place / BooksOnPage;
            RefreshPage();
        }
        bookScrollRect.Jump2Index(place % BooksOnPage / BooksOnShelf);
    }

    /// <summary>Points once at a book that has coins for the player.</summary>
    private async Task TryGuide()
    {
        await WaitForSeconds(HintDelay);
        var shelf = SaveDataMgr.S.GetData<BookShelfData>();
        // Checked after the delay, so a lesson that has opened meanwhile keeps the hint away. The
        // flag stays unset then, and a later opening can still give the hint.
        if (shelf.isGuideClaimLostWordInBookPanel || UIMgr.S.FindPanel<GuideBookShelfPanel>() != null) return;
        if (shelf.TryGetFirstCanClaimBookId() is not (> 0 and var book)) return;
        // The book must be brought into view first: GuideBookShelfRewardPanel looks it up with
        // FindBook and closes itself when it finds none.
        JumpTo(book);
        shelf.SetIsGuideClaimLostWordInBookPanel(true);
        GuideBookShelfRewardPanel.Open(book);
    }
}
