namespace ZendaFramework;

public abstract partial class AbstractPage
{
    /// <summary>Opens a panel that closes with this page's panel and stands just above it.</summary>
    public void OpenDependPanel<T>(params object?[] args) where T : AbstractPanel => OpenDependPanel<T>(1, null, args);

    public void OpenDependPanel<T>(Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        OpenDependPanel<T>(1, callBack, args);

    public void OpenDependPanel<T>(int sortIndexOffset, Action<AbstractPanel>? callBack, params object?[] args) where T : AbstractPanel =>
        UIMgr.S.OpenDependPanel<T>(panelID, callBack, sortIndexOffset, args);

    public void OpenDependPanel(EngineUI uiID, int sortIndexOffset, params object?[] args) =>
        UIMgr.S.OpenDependPanel(panelID, (int)uiID, null, sortIndexOffset, args);

    public void CloseDependPanel<T>() where T : AbstractPanel => UIMgr.S.CloseDependPanel<T>(panelID);

    public void CloseDependPanel(EngineUI uiID) => UIMgr.S.CloseDependPanel(panelID, (int)uiID);
}
