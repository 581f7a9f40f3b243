/*
 * Fills one place on a shelf with a book's cover and at most one mark, a number or a red point, or
 * hides the place when there is no book for it. Show sets BookId, and a tap later reads the book's
 * record again by that id, so it goes by the lock as it is then.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A book on the shelf. A tap opens it once it is unlocked.</summary>
public sealed class BookItem : MyBehaviour
{
    [Bound] private readonly BookCover cover = null!;
    [Bound(".")] private readonly MyButton btn = null!;
    [Bound] private readonly Node redPoint = null!, newWords = null!;
    [Bound("NewWords/Label")] private readonly MyText newWordCount = null!;

    private static BookShelfData Shelf => SaveDataMgr.S.GetData<BookShelfData>();

    /// <summary>0 for a place without a book.</summary>
    public int BookId { get; private set; }

    public void Show(BookShelfConfig? book)
    {
        Node.Active = book != null;
        BookId = book?.id ?? 0;
        if (book == null) return;
        cover.Show(book);
        var record = Shelf.GetBookData(BookId);
        var count = record.findNewWords.Count;
        // Number and red point exclude each other. Three unpaid words show a 3; with none, the
        // point appears if the book was never opened, has its new-word flag set or has a reward to
        // take. A locked book shows neither.
        newWords.Active = record.unlock && count > 0;
        newWordCount.Value = Figures.Write(count);
        redPoint.Active = record.unlock && count == 0
            && (!record.opened || record.findNewWord || this.GetSystem<BookShelfSystem>().CanTakeReward(BookId));
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        btn.AddListener(OnBtn);
    }

    private void OnBtn()
    {
        AudioHelper.PlaySound(1);
        if (!Shelf.GetBookData(BookId).unlock)
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Bookshelf_Unlock_Book_Pop)).Send();
            return;
        }
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Bookshelf_Book_Click, BookReports.Of(BookId));
        BookInfoPanel.Open(BookId);
        // BookShelfPanel hears this and scrolls to the shelf on which the book stands.
        new BookItemClick(BookId).Send();
    }
}
