/*
 * Keeps a stack of links, one for each opened panel, with the visible one at the end. Opening
 * hides the earlier links and adds a new one; closing removes the last and shows the one below. A
 * panel may arrive later than it was asked for, so each Link remembers what was wanted meanwhile
 * and OnOpened catches up.
 */
namespace ZendaFramework;

/// <summary>Panels that follow each other like pages: only the last one opened is seen, and closing it shows the one before.</summary>
public sealed class PanelChain
{
    private readonly List<Link> links = [];

    /// <summary>The panel that <see cref="CloseRootPanel"/> closes.</summary>
    public AbstractPanel? rootPanel { get; set; }

    public int panelCount => links.Count;

    public void Open<T>(T uiID, AbstractPanel? masterPanel, params object?[] args) where T : struct
    {
        foreach (var link in links) link.SetVisible(false);
        var opened = new Link(UIDataTable.ToId(uiID), masterPanel);
        links.Add(opened);
        opened.Open(args);
    }

    public void CloseTopPanel()
    {
        if (links.Count == 0) return;
        var top = links[^1];
        // Taken out before closing, so links[^1] below is the panel that was covered.
        links.RemoveAt(links.Count - 1);
        top.Close();
        if (links.Count > 0) links[^1].SetVisible(true);
    }

    /// <summary>
    /// Leaves the links as they are; only CloseTopPanel removes any.
    /// </summary>
    public void CloseRootPanel() => UIMgr.S.ClosePanel(rootPanel);

    private sealed class Link(int uiID, AbstractPanel? master)
    {
        private AbstractPanel? panel;
        private bool isVisible = true;
        private bool isClosed;

        public void Open(object?[] args)
        {
            if (master == null) UIMgr.S.OpenPanel(uiID, PanelType.Auto, OnOpened, args);
            else UIMgr.S.OpenDependPanel(master.panelID, uiID, OnOpened, 1, args);
        }

        public void SetVisible(bool visible)
        {
            // Remembered even without a panel, for OnOpened to apply.
            isVisible = visible;
            if (panel != null) panel.customVisibleFlag = visible;
        }

        public void Close()
        {
            // Set before the null check: if the panel is still loading, OnOpened sees it and calls
            // Close again, this time with a panel.
            isClosed = true;
            if (panel == null) return;
            // Closes the way Open opened: alone, or as a dependant of the master.
            if (master == null) UIMgr.S.ClosePanel(panel);
            else UIMgr.S.CloseDependPanel(master.panelID, uiID);
        }

        /// <summary>It may have been covered or closed while it was loading.</summary>
        private void OnOpened(AbstractPanel opened)
        {
            panel = opened;
            if (isClosed) Close();
            else if (!isVisible) panel.customVisibleFlag = false;
        }
    }
}
