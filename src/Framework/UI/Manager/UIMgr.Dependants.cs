/*
 * Opens and closes panels on behalf of a master panel. Each opening records the master's id on the
 * dependant's record, and each closing takes that id away again. A dependant stays open while at
 * least one master is left on its record, so several panels can share it.
 */
namespace ZendaFramework;

public sealed partial class UIMgr
{
    /// <summary>Opens a panel on behalf of an open one: it stands a fixed distance above its master and closes with it.</summary>
    public void OpenDependPanel<T>(int panelID, Action<AbstractPanel>? callBack, int sortIndexOffset, params object?[] args) where T : AbstractPanel
    {
        if (UIInfoConfigAttribute.Of(typeof(T)) is { } registration)
            OpenDependPanel(panelID, registration.hashID, callBack, sortIndexOffset, args);
        else Log.e(typeof(T).Name + " 没有定义特性找不到该界面");
    }

    public void OpenDependPanel<T>(int panelID, Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        OpenDependPanel<T>(panelID, callBack, 1, args);

    public void OpenDependPanel<T>(int panelID, T uiID, Action<AbstractPanel>? callBack, params object?[]? args) where T : struct =>
        OpenDependPanel(panelID, uiID, callBack, 1, args);

    public void OpenDependPanel<T>(int panelID, T uiID, Action<AbstractPanel>? callBack, int sortIndexOffset, object?[]? args) where T : struct
    {
        // A panel id that is not among the open ones is logged and opens nothing.
        if (FindPanelInfoByPanelID(panelID) is { } master) OpenDependPanel(UIDataTable.ToId(uiID), master, callBack, sortIndexOffset, args);
        else Log.e("OpenDependPanel Not Find PanelID:" + panelID);
    }

    public void OpenDependPanel(int uiID, PanelInfo? masterInfo, Action<AbstractPanel>? listener, int sortIndexOffset, object?[]? args)
    {
        if (masterInfo == null)
        {
            Log.e("DependPanel Can not open with null Parent.");
            return;
        }
        // For a single kind that is open already this returns the existing record, so the new
        // master joins the earlier ones.
        if (LoadPanelInfo(uiID) is not { } info) return;
        // Unlike OpenPanel, this does not make the panel its own master, so losing the last one
        // closes it.
        info.AddMaster(masterInfo.panelID, sortIndexOffset, args);
        info.ShowOrLoad(listener);
    }

    public void CloseDependPanel<T>(int master) where T : AbstractPanel
    {
        if (UIInfoConfigAttribute.Of(typeof(T)) is { } registration) CloseDependPanel(master, registration.hashID);
    }

    /// <summary>Ends the master's wish for a panel; it closes when no other panel wants it.</summary>
    public void CloseDependPanel(int master, int uiID)
    {
        var dependants = active.FindAll(info => info.uiID == uiID);
        foreach (var info in dependants) info.RemoveMaster(master);
        // A panel also opened through OpenPanel still has itself as master and is passed over
        // here.
        CloseUnwanted(dependants.FindAll(info => info.nextMaster < 1));
        SetPanelSortingOrderDirty();
    }
}
