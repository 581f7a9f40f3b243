/*
 * Ties the panels and pages that a page opens to the panel it belongs to. Calls go to UIMgr.S with
 * panelID, which climbs parentPage up to the root, so a nested page acts for its whole panel;
 * until that panel has an id the value is -1.
 */
using Cardwise.Host;

namespace ZendaFramework;

public abstract partial class AbstractPage
{
    /// <summary>Opens a panel that closes with this page's panel and stands just above it.</summary>
    public void OpenDependPanel<T>(params object?[] args) where T : AbstractPanel => OpenDependPanel<T>(1, null, args);

    public void OpenDependPanel<T>(Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        OpenDependPanel<T>(1, callBack, args);

    /// <summary>
    /// The manager takes the callback before the offset, so the two change places here.
    /// </summary>
    public void OpenDependPanel<T>(int sortIndexOffset, Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        UIMgr.S.OpenDependPanel<T>(panelID, callBack, sortIndexOffset, args);

    public void OpenDependPanel<T>(T uiID, Action<AbstractPanel>? callBack, params object?[] args) where T : struct =>
        UIMgr.S.OpenDependPanel(panelID, uiID, callBack, 1, args);

    public void OpenDependPanel<T>(T uiID, int sortIndexOffset, params object?[] args) where T : struct =>
        UIMgr.S.OpenDependPanel(panelID, uiID, null, sortIndexOffset, args);

    public void CloseDependPanel<T>() where T : AbstractPanel => UIMgr.S.CloseDependPanel<T>(panelID);

    /// <summary>
    /// The enum's number is the panel id: MaskPanel is closed as 100004.
    /// </summary>
    public void CloseDependPanel(EngineUI uiID) => UIMgr.S.CloseDependPanel(panelID, (int)uiID);

    /// <summary>Puts a page with a layout of its own below a node of this page's panel.</summary>
    public void AttachPage<T>(T uiID, Node? parent, Action<AbstractPage?>? listener, bool singleton) where T : struct =>
        UIMgr.S.LoadPageAsync(panelID, uiID, parent, listener, singleton);

    /// <summary>
    /// Searches this page's own panel, and gives null when no page is found.
    /// </summary>
    public AbstractPage? GetPage<T>(T uiID) where T : struct => UIMgr.S.FindPanelPage(panelID, uiID);
}
