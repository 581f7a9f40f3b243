using ZendaFramework;

namespace MainGame;

/// <summary>The way to the book shelf on a home screen without tabs. It comes with the first book.</summary>
public sealed class HomePanel_BookShelf : FootEntry
{
    [Bound("Root/Preview/Label")] private readonly MyText previewText = null!;

    private BookShelfModel Books => this.GetModel<BookShelfModel>();

    public override void Refresh()
    {
        Show(Books.IsUnlock());
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Bookshelf_Title));
        previewText.Node.Parent!.Active = false;
        RefreshRedDot();
    }

    public void RefreshRedDot() => ShowRedPoint(IsShown && SaveDataMgr.S.GetData<BookShelfData>().IsRedDot());

    /// <summary>Announces the next book until the tile is refreshed.</summary>
    public void RefreshPreview()
    {
        previewText.Value = Books.GetNextUnlockBookLevel();
        previewText.Node.Parent!.Active = Books.IsUnlock() && previewText.Value.Length > 0;
    }

    protected override void Listen() => RefreshOn(EventID.LevelPass, EventID.ChangeConfigLanguage);
}
