using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A piece of screen with a life of its own: a panel, or a page attached inside one. Its fields marked <see cref="BoundAttribute"/>
/// are filled from the layout, then <see cref="OnUIInit"/> runs, once, when the page first becomes active. Listeners registered
/// with <see cref="RegisterEvent{T}"/> end when the page closes.
/// </summary>
public abstract partial class AbstractPage : AbstractUIElement
{
    private int ownPanelID = -1;
    private EventRegister? eventRegister;
    private ResLoader? loader;
    private bool hasInitUI;

    /// <summary>The page that this one is attached to; null for a panel.</summary>
    public AbstractPage? parentPage { get; set; }

    /// <summary>Openings and closings of the panel are reported in this way.</summary>
    public PanelEventLogType panelEventLogType { get; set; }

    /// <summary>The id of the open panel that this page belongs to; -1 before there is one.</summary>
    public int panelID { get => GetParentPanelID(); set => ownPanelID = value; }

    public int uiID { get; set; } = -1;

    public string uiName => UIDataTable.Get(uiID)?.name ?? "";

    public bool hasOpen { get; private set; }

    /// <summary>The layout has everything that the page asks for.</summary>
    protected bool isWhole { get; private set; }

    public int GetParentPanelID() => parentPage?.GetParentPanelID() ?? ownPanelID;

    /// <summary>Closes the whole panel, whichever of its pages asks.</summary>
    public virtual void CloseSelfPanel() => SendViewEvent(ViewEvent.Action_ClosePanel);

    public void HideSelfPanel() => SendViewEvent(ViewEvent.Action_HidePanel);

    public void ShowSelfPanel() => SendViewEvent(ViewEvent.Action_ShowPanel);

    public void SendViewEvent(ViewEvent key, params object?[] args) => UIMgr.S.uiEventSystem.Send(panelID, key, args);

    public void RegisterEvent<T>(T key, OnEvent callback) where T : struct
    {
        eventRegister ??= new EventRegister(EnumEventSystem.S);
        eventRegister.Register(key, callback);
    }

    /// <inheritdoc cref="EnumEventSystem.Register{T}(Action{T})"/>
    public void RegisterEvent<T>(Action<T> listener) where T : class, IEventContent => RegisterEvent(EventOf<T>.Id, EnumEventSystem.ToListener(listener));

    public void SendEvent<T>(T key, params object?[] args) where T : struct => EnumEventSystem.S.Send(key, args);

    public void UnRegisterAllEvent()
    {
        eventRegister?.UnRegisterAll();
        eventRegister = null;
    }

    public void OpenPage()
    {
        if (hasOpen) return;
        hasOpen = true;
        OnOpen();
        if (parentPage == null) UIMgr.S.LogPanelOpen(uiName, panelEventLogType);
    }

    public void ClosePage()
    {
        if (!hasOpen) return;
        hasOpen = false;
        UnRegisterAllEvent();
        OnClose();
        if (parentPage == null) UIMgr.S.LogPanelClose(uiName, panelEventLogType);
        if (UIDataTable.IsNeedRefreshHomePanel(uiID)) EnumEventSystem.S.Send(EngineEventID.OnPanelUpdate);
    }

    /// <summary>Fills the page's fields from its node tree. What the tree lacks is logged and stays null.</summary>
    protected virtual void AutoUIInit()
    {
        var missing = PageBinding.Bind(this);
        isWhole = missing.Count == 0;
        if (!isWhole) HostLog.Error($"{Node.Name} auto init UI failed: its layout lacks {string.Join(", ", missing)}");
    }

    protected virtual void OnUIInit()
    {
    }

    protected virtual void OnOpen()
    {
    }

    protected virtual void OnClose()
    {
    }

    protected virtual void OnSortingLayerUpdate()
    {
    }

    /// <summary>The panel was opened, or opened again with other arguments.</summary>
    protected virtual void OnParamUpdate()
    {
    }

    /// <summary>Every view event of the panel. The arguments are an array with one element: the array that was sent.</summary>
    protected virtual void OnViewEvent(ViewEvent e, object?[]? args)
    {
    }

    protected virtual void BeforeDestroy()
    {
    }

    protected override void OnCreate()
    {
        if (hasInitUI) return;
        hasInitUI = true;
        AutoUIInit();
        if (panelID > 0) UIMgr.S.uiEventSystem.Register(panelID, OnParentPanelEvent);
        OnUIInit();
    }

    protected override void OnDestroy()
    {
        if (BehaviourSingleton.isApplicationQuit) return;
        ClosePage();
        // A page that was never opened may have registered listeners all the same.
        UnRegisterAllEvent();
        if (parentPage == null) UIMgr.S.uiEventSystem.Forget(panelID);
        else UIMgr.S.uiEventSystem.UnRegister(panelID, OnParentPanelEvent);
        BeforeDestroy();
        ReleaseAllGlobalRes();
        parentPage = null;
    }

    private void OnParentPanelEvent(int key, object?[] args)
    {
        if (args.Length == 0) return;
        var e = (ViewEvent)args[0]!;
        switch (e)
        {
            case ViewEvent.OnPanelOpen: OpenPage(); break;
            case ViewEvent.OnPanelClose: ClosePage(); break;
            case ViewEvent.OnParamUpdate: OnParamUpdate(); break;
            case ViewEvent.OnSortingLayerUpdate: OnSortingLayerUpdate(); break;
        }
        OnViewEvent(e, args.Length < 2 ? null : args[1..]);
    }
}
