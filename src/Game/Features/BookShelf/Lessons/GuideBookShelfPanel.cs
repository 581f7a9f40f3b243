using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the book shelf: its tab, its first book, and the way from there into the next level.</summary>
[UIInfoConfig(nameof(GuideBookShelfPanel))]
public sealed class GuideBookShelfPanel : StepGuide
{
    private const int FirstBook = 1;
    private const float ShelfAtMost = 5;
    private const float ShelfSeconds = 0.25f;

    [Bound("SafeArea/Guide1/BookItem")] private readonly BookCover bookItem = null!;
    [Bound("SafeArea/Guide2/Speech/Bubble/Words")] private readonly MyText guide2Txt = null!;
    [Bound] private readonly MyButton tryBtn = null!;

    private HomePanel home = null!;

    protected override int maxGuide => 3;

    protected override void OnPanelOpen(object?[]? args)
    {
        home = UIMgr.S.FindPanel<HomePanel>()!;
        base.OnPanelOpen(args);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(tryBtn, OnTryNowBtn);
    }

    protected override void ShowGuide(int step)
    {
        IsDimmed = step < maxGuide;
        if (step == 1) PointAtTab(home.homeWithSwitchPanel!);
        else if (step == 2) PointAtBook().Forget();
    }

    private void PointAtTab(HomeWithSwitchPanel tabs)
    {
        bookItem.Show(this.GetModel<BookShelfModel>().GetConfig(FirstBook)!);
        var tab = tabs.GetSwitch(HomeTab.Bookshelf).Node;
        Lift(tab, takesTaps: true);
        PointAt(tab);
        tabs.Switched += OnSwitch;
        OnGiveBack(() => tabs.Switched -= OnSwitch);
    }

    private void OnSwitch(HomeTab tab)
    {
        if (tab == HomeTab.Bookshelf) NextGuide();
    }

    private async Task PointAtBook()
    {
        guide2Txt.Value = I18NMgr.GetCurStr(LanguageDefine.turtle_guide_5, BookLooks.GetTitle(this.GetModel<BookShelfModel>().GetConfig(FirstBook)!));
        await Wait.Until(() => UIMgr.S.FindPanel<BookShelfPanel>() is { hasOpen: true }, ShelfAtMost, Node);
        await WaitForSeconds(ShelfSeconds);
        if (UIMgr.S.FindPanel<BookShelfPanel>()?.FindBook(FirstBook) is not { } book)
        {
            CloseSelfPanel();
            return;
        }
        Lift(book.Node, takesTaps: true);
        PointAt(book.Node);
        Listen(book.Node.Get<MyButton>()!, NextGuide);
    }

    private void OnTryNowBtn()
    {
        AudioHelper.PlaySound(1);
        NextGuide();
        UIMgr.S.ClosePanel<BookInfoPanel>();
        home.ForceOpenLevelPanel(null);
        EventReportMgr.S.ReportEventByConfig("Bookshelf_Intro3_Try_Click");
    }
}
