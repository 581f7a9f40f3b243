/*
 * Fills a book's cover from its table row and the saved finds; Show must be called again when the
 * finds change, as nothing here listens for that.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A book seen from the front, with the share of its words that the player has found.</summary>
public sealed class BookCover : MyBehaviour
{
    [Bound(".")] private readonly Image cover = null!;
    [Bound] private readonly Image emblem = null!;
    [Bound] private readonly MyText title = null!;
    [Bound] private readonly ProgressBar progress = null!;
    [Bound("Progress/Label")] private readonly MyText count = null!;

    public void Show(BookShelfRow book)
    {
        cover.SpriteName = $"book-{BookLooks.GetColor(book)}";
        emblem.SpriteName = BookLooks.GetEmblem(book);
        title.Value = BookLooks.GetTitle(book);
        // Repeated words count once, as in the open book.
        var words = book.words.Distinct().Count();
        var found = SaveDataMgr.S.GetData<BookShelfData>().GetBookData(book.id).findWords.Count;
        // The cast comes before the division: 3 of 12 gives 0.25, where whole numbers would give
        // 0.
        progress.Value = (float)found / words;
        count.Value = $"{found}/{words}";
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
