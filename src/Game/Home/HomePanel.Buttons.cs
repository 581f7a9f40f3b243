using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Without the bar of tabs, two tiles at the foot lead to the book shelf and the lands.</remarks>
public sealed partial class HomePanel
{
    [Bound("SafeArea/Bottom/+CheckPointBtn")] private readonly HomePanel_CheckPoint checkPointBtn = null!;
    [Bound] private readonly Node bookWordGuide = null!, bookWordClaimGuide = null!;

    [field: Bound("SafeArea/Bottom/+BookShelf")] public HomePanel_BookShelf BookShelf { get; } = null!;

    /// <summary>The shelf's tab, or its tile.</summary>
    public Node WayToShelf => homeWithSwitchPanel?.GetSwitch(HomeTab.Bookshelf).Node ?? BookShelf.Node;

    /// <summary>Points at the way to the shelf because found words wait there.</summary>
    internal void ShowBookWordClaimGuide()
    {
        if (homeWithSwitchPanel is { } tabs) tabs.ShowBookWordClaimGuide();
        else bookWordClaimGuide.Active = true;
    }

    /// <summary>The same, for a great many words.</summary>
    internal void ShowBookWordGuide()
    {
        if (homeWithSwitchPanel is { } tabs) tabs.ShowBookWordGuide();
        else bookWordGuide.Active = true;
    }

    internal void ShowLands()
    {
        if (homeWithSwitchPanel is { } tabs) tabs.SetSwitch(HomeTab.Landscapes);
        else UIMgr.S.OpenPanel<LandPanel>();
    }

    private void AddFootTiles()
    {
        Entries.AddRange(BookShelf, checkPointBtn);
        BookShelf.AddListener(OnBookShelfBtn);
        checkPointBtn.AddListener(OnCheckPointBtn);
    }

    private void OnBookShelfBtn()
    {
        if (noTouch) return;
        bookWordClaimGuide.Active = false;
        UIMgr.S.OpenPanel<BookShelfPanel>();
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_BookShelf_Click);
        var shelf = SaveDataMgr.S.GetData<BookShelfData>();
        if (!shelf.isFristClick) return;
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Bookshelf_Click_First);
        shelf.SetFristClick(false);
    }

    private void OnCheckPointBtn()
    {
        if (noTouch) return;
        ShowLands();
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Landscapes_Click);
    }
}
