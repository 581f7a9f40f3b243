using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A book seen from the front, with the share of its words that the player has found. A locked one is grey.</summary>
public sealed class BookCover : MyBehaviour
{
    private const string LockedColor = "grey";

    private static readonly Color CompleteTitle = Styles.Color("#FFE38A");

    [Bound(".")] private readonly Image cover = null!;
    [Bound] private readonly Image emblem = null!;
    [Bound] private readonly MyText title = null!;
    [Bound] private readonly ProgressBar progress = null!;
    [Bound("Progress/Label")] private readonly MyText count = null!;
    [Bound] private readonly Node lockIcon = null!, complete = null!;
    [Bound("Complete/Content/Label")] private readonly MyText completeCount = null!;

    /// <param name="comingWords">Found ones that are still to fly into the book, and count when they are there.</param>
    public void Show(BookShelfConfig book, params IEnumerable<string> comingWords)
    {
        var record = SaveDataMgr.S.GetData<BookShelfData>().GetBookData(book.id);
        var words = book.words.Distinct().ToList();
        var found = words.Where(record.findWords.Contains).Except(comingWords).Count();
        var isComplete = record.unlock && found == words.Count;

        cover.SpriteName = $"book-{(record.unlock ? BookLooks.GetColor(book) : LockedColor)}";
        emblem.SpriteName = BookLooks.GetEmblem(book);
        emblem.Node.Active = record.unlock;
        lockIcon.Active = !record.unlock;
        title.Value = BookLooks.GetTitle(book);
        title.Color = isComplete ? CompleteTitle : Color.White;
        progress.Node.Active = record.unlock && !isComplete;
        progress.Value = (float)found / words.Count;
        complete.Active = isComplete;
        count.Value = completeCount.Value = $"{found}/{words.Count}";
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
