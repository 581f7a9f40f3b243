namespace ZendaFramework;

public sealed partial class UIMgr
{
    public T? OpenPanel<T>(params object?[] args) where T : AbstractPanel => OpenPanel<T>(PanelType.Auto, null, args);

    public T? OpenPanel<T>(Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        OpenPanel<T>(PanelType.Auto, callBack, args);

    public T? OpenTopPanel<T>(params object?[] args) where T : AbstractPanel => OpenPanel<T>(PanelType.Top, null, args);

    public T? OpenTopPanel<T>(Action<AbstractPanel>? openAction, params object?[] args) where T : AbstractPanel =>
        OpenPanel<T>(PanelType.Top, openAction, args);

    public T? OpenBottomPanel<T>(Action<AbstractPanel>? openAction, params object?[] args) where T : AbstractPanel =>
        OpenPanel<T>(PanelType.Bottom, openAction, args);

    /// <summary>
    /// Opens a panel by its class. The result is the panel when it is there already; the first opening loads its layout and gives
    /// null, and the callback runs just before the panel's open hook. A panel that is open stays as it is: neither the
    /// callback nor the arguments reach it. Panels read their arguments by type, so a callback among them is written out:
    /// <c>new Action&lt;bool&gt;(...)</c>.
    /// </summary>
    public T? OpenPanel<T>(PanelType panelType, Action<AbstractPanel>? listener, params object?[]? args) where T : AbstractPanel
    {
        if (UIInfoConfigAttribute.Of(typeof(T)) is not { } registration) return null;
        if (FindPanel<T>() is not { } open) return OpenPanel(registration.hashID, panelType, listener, args) as T;
        Log.log(typeof(T).FullName + " Is Opened", LogColor.Red);
        return open;
    }

    public void OpenPanel<T>(T uiID, params object?[] args) where T : struct => OpenPanel(uiID, PanelType.Auto, null, args);

    public AbstractPanel? OpenPanel<T>(T uiID, Action<AbstractPanel>? callBack, params object?[] args) where T : struct =>
        OpenPanel(uiID, PanelType.Auto, callBack, args);

    public AbstractPanel? OpenTopPanel<T>(T uiID, Action<AbstractPanel>? callBack, params object?[] args) where T : struct =>
        OpenPanel(uiID, PanelType.Top, callBack, args);

    public AbstractPanel? OpenBottomPanel<T>(T uiID, Action<AbstractPanel>? callBack, params object?[] args) where T : struct =>
        OpenPanel(uiID, PanelType.Bottom, callBack, args);

    /// <summary>Opens a panel by its id. One that is open moves to the top of its band and gets the new arguments.</summary>
    public AbstractPanel? OpenPanel<T>(T uiID, PanelType panelType, Action<AbstractPanel>? listener, params object?[]? args) where T : struct
    {
        if (LoadPanelInfo(UIDataTable.ToId(uiID)) is not { } info) return null;
        info.ownSortIndex = uiRoot.RequireNextPanelSortingOrder(panelType);
        info.AddMaster(info.panelID, 0, args);
        return info.ShowOrLoad(listener);
    }

    /// <summary>Opens a panel above everything and waits for it; null when its layout cannot be loaded.</summary>
    public async Task<T?> OpenTopPanelAsync<T>(params object?[] args) where T : AbstractPanel
    {
        if (OpenTopPanel<T>(args) is { } open) return open;
        var info = UIInfoConfigAttribute.Of(typeof(T)) is { } registration ? GetPanelFromActive(registration.hashID) : null;
        return info == null ? null : await info.WhenOpened() as T;
    }

    /// <summary>Finds or makes the record for an opening: a kept one, the open one of a single kind, or a new one.</summary>
    internal PanelInfo? LoadPanelInfo(int uiID)
    {
        if (UIDataTable.Get(uiID) is not { } data)
        {
            Log.e("Failed to OpenPanel, Not Find UIData for UIID:" + uiID + ", Please Register In UI DataTable!");
            return null;
        }

        var info = GetPanelFromCache(uiID, remove: true);
        if (info == null && data.isSingleton && GetPanelFromActive(uiID) is { } open) return open;
        info ??= new PanelInfo(this, data, nextPanelID);
        active.Add(info);
        activeById.Add(info.panelID, info);
        isPanelListChanged = true;
        return info;
    }
}
