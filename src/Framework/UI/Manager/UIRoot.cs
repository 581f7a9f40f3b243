using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The top of the whole interface. It hands out the sort indices of the panels' bands and the places where hidden panels
/// wait. A sort index only orders panels among themselves; it never reaches a canvas.
/// </summary>
public sealed class UIRoot : Component
{
    public const int TOP_PANEL_INDEX = 10000000;

    /// <summary>Kept free for developers' tools.</summary>
    public const int GM_PANEL_INDEX = 20000000;

    /// <summary>Above every panel of the top band.</summary>
    public const int FLOAT_PANEL_INDEX = GM_PANEL_INDEX + 1;

    private const int Step = 10;
    private static readonly Vector2 ParkStep = new(0, 1000);

    private int autoPanelOrder = 10;
    private int topPanelOrder = TOP_PANEL_INDEX;
    private Vector2 nextFreePos = new(5000, 5000);

    /// <summary>Parent of every open panel.</summary>
    public Node panelRoot { get; private set; } = null!;

    /// <summary>Parent of closed panels that are on their way out.</summary>
    internal Node exit { get; private set; } = null!;

    /// <summary>A parent for effects that belong to no panel.</summary>
    public Node effectRoot => field ??= AddLayer("EffectRoot", isActive: true);

    /// <summary>A parent below which everything sleeps.</summary>
    public Node hideRoot => field ??= AddLayer("HideRoot", isActive: false);

    public Canvas rootCanvas => Node.GetOrAdd<Canvas>();

    public CanvasScaler? canvasScaler { get; private set; }

    /// <summary>A press becomes a drag after a part of an inch, whatever the screen. Off, the pointer keeps the distance that it has.</summary>
    public bool autoDragThreshold
    {
        get;
        set
        {
            field = value;
            FitDragThreshold();
        }
    }

    /// <summary>Into how many parts an inch is divided for that.</summary>
    public float dragValue
    {
        get;
        set
        {
            field = value;
            FitDragThreshold();
        }
    } = 40;

    /// <summary>The layout fits the window's width, so the safe area counts.</summary>
    public bool IsFitWidth => canvasScaler is not { Match: not 0 };

    protected override void OnCreate()
    {
        canvasScaler = Engine.Current.Root.Get<CanvasScaler>();
        exit = AddLayer("Exit", isActive: true);
        panelRoot = AddLayer("PanelRoot", isActive: true);
        Engine.Current.Resized += FitDragThreshold;
    }

    protected override void OnDestroy() => Engine.Current.Resized -= FitDragThreshold;

    public int RequireNextPanelSortingOrder(PanelType panelType) => panelType switch
    {
        PanelType.Bottom => 0,
        PanelType.Auto => autoPanelOrder += Step,
        PanelType.Top => topPanelOrder += Step,
        _ => autoPanelOrder,
    };

    /// <summary>Only the newest index of a band comes back; a panel closed below the top of its band leaves the count alone.</summary>
    public void ReleasePanelSortingOrder(int order)
    {
        if (order == autoPanelOrder) autoPanelOrder -= Step;
        else if (order == topPanelOrder) topPanelOrder -= Step;
    }

    public Vector2 RequireNextFreePos() => nextFreePos += ParkStep;

    public void ReleaseFreePos(Vector2 pos)
    {
        if (pos.Y == nextFreePos.Y) nextFreePos -= ParkStep;
    }

    private void FitDragThreshold()
    {
        if (autoDragThreshold) Engine.Current.Pointer.DragThreshold = MathF.Ceiling(Device.Dpi / dragValue) / Engine.Current.Scaler.PixelsPerUnit;
    }

    private Node AddLayer(string name, bool isActive)
    {
        var layer = new Node(name, Node) { Active = isActive };
        layer.Fill();
        return layer;
    }
}
