namespace ZendaFramework;

public sealed partial class UIMgr
{
    /// <summary>The open panel of that class, or null while there is none or it is still loading.</summary>
    public T? FindPanel<T>() where T : AbstractPanel =>
        UIInfoConfigAttribute.Of(typeof(T)) is { } registration ? GetPanelFromActive(registration.hashID)?.abstractPanel as T : null;

    public bool IsOpenOrLoading<T>() where T : AbstractPanel =>
        UIInfoConfigAttribute.Of(typeof(T)) is { } registration && GetPanelFromActive(registration.hashID) != null;

    public AbstractPanel? FindPanel(int uiID) => GetPanelFromActive(uiID)?.abstractPanel;

    /// <summary>The open panel of that kind, or a kept one, which is taken back into the list of open panels.</summary>
    public AbstractPanel? FindExistPanel(int uiID)
    {
        if (FindPanel(uiID) is { } open) return open;
        // LoadPanelInfo also logs an id that is not registered.
        var isForLoading = UIDataTable.Get(uiID) == null || GetPanelFromCache(uiID, remove: false) != null;
        return isForLoading ? LoadPanelInfo(uiID)?.abstractPanel : null;
    }

    /// <summary>The id of the topmost panel that is in the filter, or with <paramref name="white"/> off that is not; -1 without one.</summary>
    public int FindTopPanel<T>(T[]? filter, bool white) where T : struct
    {
        for (var i = active.Count - 1; i >= 0; i--)
            if (filter == null || IsValueInArray(filter, active[i].uiID) == white) return active[i].uiID;
        return -1;
    }

    public static bool IsValueInArray<T>(T[] array, int id) where T : struct => Array.Exists(array, value => UIDataTable.ToId(value) == id);

    public PanelInfo? FindPanelInfoByPanelID(int panelID) => activeById.GetValueOrDefault(panelID);

    public PanelInfo? GetPanelFromActive(int uiID) => active.FindLast(info => info.uiID == uiID);

    public PanelInfo? GetPanelFromCache(int uiID, bool remove)
    {
        var index = cached.FindLastIndex(info => info.uiID == uiID);
        if (index < 0) return null;
        var info = cached[index];
        if (remove) cached.RemoveAt(index);
        return info;
    }

    public int GetActiveAndCachedUICount(int uiID) => cached.Count(info => info.uiID == uiID) + active.Count(info => info.uiID == uiID);

    /// <summary>Nothing but the bare home screen is open.</summary>
    public bool IsBackHomePanel() => active.TrueForAll(info => UIDataTable.IsPermanentPanel(info.uiID));

    public int GetCurSortOrder() => active.Count == 0 ? 0 : active[^1].sortOrder;

    public void HidePanel<T>() where T : AbstractPanel => FindPanel<T>()?.HideSelfPanel();

    public T? ShowPanel<T>() where T : AbstractPanel
    {
        var panel = FindPanel<T>();
        panel?.ShowSelfPanel();
        return panel;
    }

    public void HidePanel<T>(T uiID) where T : struct => FindPanel(UIDataTable.ToId(uiID))?.HideSelfPanel();

    public void ShowPanel<T>(T uiID) where T : struct => FindPanel(UIDataTable.ToId(uiID))?.ShowSelfPanel();

    public void SetPanelVisible(int uiID, bool visible)
    {
        foreach (var info in active.FindAll(info => info.uiID == uiID)) info.customVisibleFlag = visible;
    }

    public void SetPanelVisible(AbstractPanel? panel, bool visible)
    {
        if (panel != null && FindPanelInfoByPanelID(panel.panelID) is { } info) info.customVisibleFlag = visible;
    }
}
