/*
 * Leads the player through three steps, each started by ShowGuide with its number. Step 1 points
 * at the home screen's way to the shelf and goes on when BookShelfPanel is open, step 2 asks for a
 * tap on the first book there, and step 3 stays until BookInfoPanel has come. The try button then
 * leads out of the shelf to the level panel.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the book shelf: its tab or tile, its first book, and the way from there into the next level.</summary>
[UIInfoConfig(nameof(GuideBookShelfPanel))]
public sealed class GuideBookShelfPanel : HomeGuide
{
    private const int FirstBook = 1;
    private const float ShelfSeconds = 0.25f;

    [Bound("SafeArea/Guide1/BookItem")] private readonly BookCover bookItem = null!;
    [Bound("SafeArea/Guide2/Speech/Bubble/Words")] private readonly MyText guide2Txt = null!;
    [Bound] private readonly MyButton tryBtn = null!;

    protected override int maxGuide => 3;

    protected override string GuideName => "guide_bookShelf";

    protected override bool RestartsHomePopups => false;

    /// <summary>A quick player is at the shelf before the lesson is.</summary>
    protected override AbstractPanel? FindScreen() => UIMgr.S.FindPanel<BookShelfPanel>() ?? base.FindScreen();

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(tryBtn, OnTryNowBtn);
    }

    protected override void ShowGuide(int step)
    {
        // With maxGuide at 3, steps 1 and 2 are dimmed and step 3 is not.
        IsDimmed = step < maxGuide;
        if (step == 1) PointAtShelf();
        else if (step == 2) Follow(PointAtBook());
        else Follow(StayWithBook());
    }

    private void PointAtShelf()
    {
        // The cover reads the config at once, so book 1 has to be in the table.
        bookItem.Show(this.GetModel<BookShelfModel>().GetConfig(FirstBook)!);
        Lift(Home.WayToShelf, takesTaps: true);
        PointAt(Home.WayToShelf);
        GoOnWhen(IsOpen<BookShelfPanel>);
    }

    private async Task PointAtBook()
    {
        guide2Txt.Value = I18NMgr.GetCurStr(LanguageDefine.turtle_guide_5, BookLooks.GetTitle(this.GetModel<BookShelfModel>().GetConfig(FirstBook)!));
        var shelf = await WaitForScreen<BookShelfPanel>();
        await Pause(ShelfSeconds);
        // FindBook gives null when no place on the shelf shows the book. There is then nothing to
        // tap, so the lesson is postponed.
        if (shelf.FindBook(FirstBook) is { } book) AskForTap(book.Node.Get<MyButton>()!);
        else Postpone();
    }

    private Task StayWithBook()
    {
        // Set before the wait, so it already holds while the book's panel is still to come.
        IsTaught = true;
        return WaitForScreen<BookInfoPanel>();
    }

    private void OnTryNowBtn()
    {
        NextGuide();
        UIMgr.S.ClosePanel<BookInfoPanel>();
        Home.ForceOpenLevelPanel(null);
        UIMgr.S.ClosePanel<BookShelfPanel>();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Bookshelf_Intro3_Try_Click);
    }
}
