using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    private bool isSortingDirty;
    private bool isPanelListChanged;

    public void SetPanelSortingOrderDirty() => isSortingDirty = true;

    public void SetPanelStateDirtyByPanelId(int panelID) => FindPanelInfoByPanelID(panelID)?.SetStateDirty();

    protected override void OnFrame() => ReSortWhenNeeded();

    protected override void OnLateFrame() => ReSortWhenNeeded();

    private void ReSortWhenNeeded()
    {
        if (!isSortingDirty && !isPanelListChanged) return;
        try
        {
            ReSortPanel();
        }
        catch
        {
            // A panel that failed to open must not keep those above it from opening.
            SetPanelSortingOrderDirty();
            throw;
        }
    }

    /// <summary>
    /// Orders the panels, shows and hides them, and delivers what waits for them. An open hook may open or close others: then
    /// it all begins anew, so that every change is seen in the same frame.
    /// </summary>
    private void ReSortPanel()
    {
        do
        {
            isSortingDirty = isPanelListChanged = false;
            SortActivePanelInfo();
            ProcessPanelGameObjectActiveState();
            foreach (var info in active.ToArray())
            {
                info.OpenPanel();
                if (isSortingDirty || isPanelListChanged) break;
            }
        }
        while (isSortingDirty || isPanelListChanged);
    }

    private void SortActivePanelInfo()
    {
        // A stable sort: panels of the bottom band share one index and keep the order in which they were opened.
        var sorted = active.OrderBy(info => info.sortIndex).ToArray();
        active.Clear();
        active.AddRange(sorted);
        int siblingIndex = 0, sortingOrder = 0;
        foreach (var info in active)
        {
            if (info.abstractPanel is not { } panel) continue;
            panel.SetSiblingIndexAndSortingOrder(siblingIndex++, sortingOrder);
            sortingOrder = panel.maxSortingOrder;
        }
    }

    private void ProcessPanelGameObjectActiveState()
    {
        var mask = hideMaskAboveAll;
        var isSheetAbove = false;
        foreach (var info in Enumerable.Reverse(active).ToArray())
        {
            if (info.sortIndex < 0)
            {
                info.SetActive(false, false);
                continue;
            }
            info.SetActive(!mask.HasFlag(PanelHideMask.Hide), mask == PanelHideMask.None);
            mask |= info.hideMask;
            if (info.abstractPanel is not { customVisibleFlag: true, sheets: [_, ..] sheets }) continue;
            foreach (var sheet in sheets) sheet.SetCovered(isSheetAbove);
            isSheetAbove = true;
        }
    }

    private void OnBackKeyDownEvent(int key, object?[] args)
    {
        if (ListHelper.TryGet<KeyCodeEventInfo>(args, 0) is not { } back) return;
        foreach (var info in Enumerable.Reverse(active).ToArray())
        {
            if (info.abstractPanel is not { } panel) continue;
            var answer = panel.OnBackKeyDown();
            if (answer.HasFlag(BackKeyCodeResult.PROCESS)) back.Process();
            if (answer.HasFlag(BackKeyCodeResult.BLOCK)) return;
        }
    }
}
