namespace ZendaFramework;

public sealed partial class UIMgr
{
    public void ClosePanel<T>() where T : AbstractPanel
    {
        if (UIInfoConfigAttribute.Of(typeof(T)) is { } registration) ClosePanelAsUIID(registration.hashID);
        else Log.e(typeof(T).Name + " 没有设置特性");
    }

    public void ClosePanelAsUIID(int uiID)
    {
        foreach (var info in active.FindAll(info => info.uiID == uiID))
            if (activeById.ContainsKey(info.panelID)) ClosePanelInfo(info);
        SetPanelSortingOrderDirty();
    }

    /// <summary>Closes the panel that a page belongs to.</summary>
    public void ClosePanel(AbstractPanel? panel)
    {
        if (panel == null || panel.Node.Parent == uiRoot.exit) return;
        if (FindPanelInfoByPanelID(panel.panelID) is { } info)
        {
            ClosePanelInfo(info);
            SetPanelSortingOrderDirty();
        }
        else if (GetPanelFromCache(panel.uiID, remove: false) == null)
        {
            Log.e("Not Find PanelInfo For Panel:" + panel.Node.Name);
            panel.OnPanelClose(destroy: true);
            panel.Node.Destroy();
        }
    }

    /// <summary>Withdraws the panel's own wish to be open, and closes it unless another panel still wants it.</summary>
    public void ClosePanelInfo(PanelInfo info)
    {
        info.RemoveMaster(info.panelID);
        Log.Log_FrameWork("Close panel " + info.name);
        if (info.nextMaster > 0) return;

        var keeps = info.abstractPanel is not { IsAlive: false } && info.data.cacheCount > 0 && GetActiveAndCachedUICount(info.uiID) <= info.data.cacheCount;
        Forget(info);
        if (keeps) cached.Add(info);
        info.ClosePanel(destroy: !keeps);
        CheckNeedClosePanel(info.panelID);
    }

    /// <summary>Panels that only this one wanted close with it, the lowest first, and so do their own dependants.</summary>
    public void CheckNeedClosePanel(int panelID)
    {
        RemoveMaster(panelID);
        CloseUnwanted(active.FindAll(info => info.nextMaster < 1));
    }

    /// <summary>Ends all that a panel wishes of others.</summary>
    public void RemoveMaster(int panelID)
    {
        for (var i = active.Count - 1; i >= 0; i--) active[i].RemoveMaster(panelID);
    }

    public void CloseAllPanel()
    {
        foreach (var info in Enumerable.Reverse(active).ToArray())
            if (activeById.ContainsKey(info.panelID)) ClosePanelInfo(info);
        SetPanelSortingOrderDirty();
    }

    /// <summary>Destroys the panels that the filter accepts, and all that were kept for reuse, without asking who wants them.</summary>
    public void DestroyAllPanel(Func<int, int, bool>? filter = null)
    {
        foreach (var info in Enumerable.Reverse(active).ToArray())
        {
            if (!activeById.ContainsKey(info.panelID) || filter?.Invoke(info.panelID, info.uiID) == false) continue;
            Forget(info);
            info.ClosePanel(destroy: true);
        }
        DestroyCached(_ => true);
    }

    /// <summary>Forgets a panel whose node was destroyed by somebody else.</summary>
    internal void OnPanelForceDestroy(AbstractPanel panel)
    {
        DestroyCached(info => info.abstractPanel == panel);
        if (FindPanelInfoByPanelID(panel.panelID) is not { } info) return;
        info.ReleaseLoader();
        Forget(info);
        CheckNeedClosePanel(info.panelID);
        SetPanelSortingOrderDirty();
    }

    /// <summary>Closes the panel for whose sake this one is open, or with <paramref name="allParent"/> the first one of that chain.</summary>
    public void CloseParentPanel(AbstractPanel? panel, bool allParent)
    {
        var info = panel == null ? null : FindPanelInfoByPanelID(panel.panelID);
        if (info == null) return;
        while (info.currentMaster != info.panelID && FindPanelInfoByPanelID(info.currentMaster) is { } master)
        {
            info = master;
            if (!allParent) break;
        }
        ClosePanel(info.abstractPanel);
    }

    /// <summary>A layout that cannot be loaded leaves nothing behind: the next opening tries again.</summary>
    internal void OnPanelLoadFailed(PanelInfo info)
    {
        if (!activeById.ContainsKey(info.panelID)) return;
        Forget(info);
        CheckNeedClosePanel(info.panelID);
        SetPanelSortingOrderDirty();
    }

    private void DestroyCached(Predicate<PanelInfo> isUnwanted)
    {
        foreach (var info in cached.FindAll(isUnwanted))
        {
            cached.Remove(info);
            info.ReleaseLoader();
            info.abstractPanel?.Node.Destroy();
        }
    }

    private void CloseUnwanted(List<PanelInfo> unwanted)
    {
        foreach (var info in unwanted)
            if (activeById.ContainsKey(info.panelID)) ClosePanelInfo(info);
    }

    private void Forget(PanelInfo info)
    {
        // The index is read before anything changes it: closing the newest panel of a band gives its place back.
        uiRoot.ReleasePanelSortingOrder(info.ownSortIndex);
        info.ownSortIndex = -1;
        active.Remove(info);
        activeById.Remove(info.panelID);
        isPanelListChanged = true;
    }
}
