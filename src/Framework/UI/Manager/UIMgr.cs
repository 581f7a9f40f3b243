using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Opens, stacks, hides and closes panels. A panel is open while somebody wants it: itself, when it was opened directly, or
/// the panels that opened it as their dependant. Opening and closing change the lists; what is seen follows in the next
/// re-sort, which runs within the frame.
/// </summary>
[TBehaviourSingletonName("[App]/UIMgr")]
public sealed partial class UIMgr : TBehaviourSingleton<UIMgr>
{
    /// <summary>Step between the orders of the canvases inside one panel.</summary>
    public const int CANVAS_OFFSET = 10;

    private readonly List<PanelInfo> active = [];
    private readonly Dictionary<int, PanelInfo> activeById = [];
    private readonly List<PanelInfo> cached = [];
    private int lastPanelID;
    private PanelHideMask hideMaskAboveAll;

    public UIRoot uiRoot { get; private set; } = null!;

    /// <summary>Carries view events between a panel and its pages; the key is the panel's id.</summary>
    public EnumEventSystem uiEventSystem { get; } = new();

    /// <summary>Open and loading panels, the lowest first after each re-sort.</summary>
    public IReadOnlyList<PanelInfo> activePanelInfoList => active;

    public IPanelEventLogger? panelEventLogger { get; set; }

    /// <summary>Acts on all panels as if it were the mask of one above them.</summary>
    public PanelHideMask topPanelHideMask
    {
        get => hideMaskAboveAll;
        set
        {
            if (hideMaskAboveAll == value) return;
            hideMaskAboveAll = value;
            SetPanelSortingOrderDirty();
        }
    }

    /// <summary>A fresh id; ids count up for the life of the process and are never used again.</summary>
    internal int nextPanelID => ++lastPanelID;

    public override void OnSingletonInit()
    {
        var node = new Node("UIRoot", Engine.Current.Root);
        node.Fill();
        uiRoot = node.Add<UIRoot>();
        UIDataTable.AddPanelDataCache(EngineUI.MaskPanel, cacheCount: 0);
        EnumEventSystem.S.Register(EngineEventID.BackKeyDown, OnBackKeyDownEvent);
    }

    internal void LogPanelOpen(string name, PanelEventLogType type)
    {
        if (type != PanelEventLogType.None) panelEventLogger?.LogPanelOpen(name, type);
    }

    internal void LogPanelClose(string name, PanelEventLogType type)
    {
        if (type != PanelEventLogType.None) panelEventLogger?.LogPanelClose(name, type);
    }
}
