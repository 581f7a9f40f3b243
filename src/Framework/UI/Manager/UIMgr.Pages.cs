using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    /// <summary>
    /// Puts a page with a layout of its own below a node of an open panel. A single one is loaded once for each panel and shared
    /// by all who ask for it. The listener hears of it before this returns.
    /// </summary>
    public void LoadPageAsync<T>(int panelID, T uiID, Node? parent, Action<AbstractPage?>? listener, bool singleton) where T : struct
    {
        if (parent == null) Log.e("Failed to Open Page, parent is Null.");
        else if (FindPanelInfoByPanelID(panelID) is not { } info) Log.e("Not Find Panel To Attach Page:" + panelID);
        else if (UIDataTable.Get(uiID) is not { } data) Log.e("Failed to load UI, Not Find UIData For:" + uiID);
        else info.LoadPageResAsync(data, parent, listener, singleton);
    }

    /// <summary>The single page of that kind on a panel.</summary>
    public AbstractPage? FindPanelPage<T>(int panelID, T uiID) where T : struct => FindPanelInfoByPanelID(panelID)?.GetPage(UIDataTable.ToId(uiID));

    public sealed partial class PanelInfo
    {
        private readonly Dictionary<int, AbstractPage> pages = [];

        internal AbstractPage? GetPage(int pageID) => pages.GetValueOrDefault(pageID) is { IsAlive: true } page ? page : null;

        internal void LoadPageResAsync(UIData page, Node parent, Action<AbstractPage?>? listener, bool singleton)
        {
            if (singleton && GetPage(page.uiID) is { } known)
            {
                listener?.Invoke(known);
                return;
            }
            if (abstractPanel == null)
            {
                Log.e("AttachPage Failed To Find Panel:" + panelID);
                return;
            }
            CollectDynamicResource(page, loader ??= ResLoader.Allocate("PanelInfo"), []);
            if (loader.LoadSync(page.name) is not NodeTemplate template)
            {
                Log.e("Failed to Attach Page!");
                return;
            }

            var node = template.Create();
            var made = node.Get<AbstractPage>();
            if (made == null) Log.e("Failed To Find Page In UI:" + page.uiID);
            else (made.parentPage, made.uiID) = (abstractPanel, page.uiID);
            node.SetParent(parent, keepPlace: false);
            made?.OpenPage();
            if (singleton && made != null) pages[page.uiID] = made;
            abstractPanel.SetSortingOrderDirty();
            manager.SetPanelSortingOrderDirty();
            listener?.Invoke(made);
        }
    }
}
