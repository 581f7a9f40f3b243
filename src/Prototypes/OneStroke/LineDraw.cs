/*
 * Lets the pointer trace a figure. At the start the path text is parsed into lines, each shown by
 * a stroke of its own, and one more stroke is added for the trace. Each frame then turns the
 * pointer's place into the node's space and hands press, hold and release to the trace, whose path
 * is copied to that last stroke.
 */
namespace Cardwise.Prototypes;

/// <summary>Shows a figure in blue and what the pointer has traced of it in yellow. The figure hangs down from the node's pivot.</summary>
public sealed class LineDraw : Component
{
    public const string pathData =
        "M8,217.94H155.16M8,129.39L47.74,89.65M47.8,89.59L8.05,44.88M8,44.82H155.25M228.88,140.33L303,218.03L155.33,217.94"
        + "M155.25,129.39H8.22M155.25,129.39V44.88M155.25,129.39V217.81M228.81,140.4L155.33,217.86"
        + "M303,218.12C302.95,284.76 246.09,367.18 159.23,367.18C72.39,367.18 8.09,284.71 8,218.08";

    private static readonly Color Blue = new(0, 0, 1), Yellow = new(1, 0.92156863f, 0.015686275f);

    private Node? button;

    public LineDraw() => Trace = new(Figure);

    public LineFigure Figure { get; private set; } = new();

    public LineTrace Trace { get; private set; }

    public LineRenderer? lineRenderer { get; private set; }

    public bool isDragging { get; private set; }

    public Vector2 startPos { get; private set; }

    public Vector2 closestPoint { get; private set; }

    public Vector2 GetWorldPositionFromScreen(Vector2 screenPosition) => Node.ToLocal(screenPosition);

    /// <summary>
    /// Empties the figure's point lists but not its lines, which FindCloseNode reads, so tracing
    /// can begin again. The blue strokes hold copies of their points and stay visible.
    /// </summary>
    public void Reset()
    {
        Figure.m_Positions.Clear();
        Trace.Reset();
        UpdateLineRenderer();
    }

    /// <summary>
    /// Does nothing until OnStart has made the stroke, as in the Reset that opens OnStart.
    /// </summary>
    public void UpdateLineRenderer() => lineRenderer?.Positions = Trace.m_DrawPath;

    /// <summary>
    /// A copy gets a figure of its own, and a trace built on that same figure; the two must be
    /// replaced together.
    /// </summary>
    protected override void OnCopied(Component original) => Trace = new(Figure = new());

    protected override void OnEnable() => button = CreateButton();

    /// <summary>
    /// The button hangs under the root, not under this node, so it has to be destroyed here;
    /// OnEnable makes a new one.
    /// </summary>
    protected override void OnDisable() => button?.Destroy();

    protected override void OnStart()
    {
        Reset();
        Figure.ParsePathData(pathData);
        // Needs the groups that ParsePathData has just read, since the lines are built from them.
        Figure.InitPath();
        foreach (var points in Figure.m_Positions) AddStroke("Line", 10, Blue).Positions = points;
        lineRenderer = AddStroke("Trace", 8, Yellow);
    }

    protected override void OnFrame()
    {
        var pointer = Engine.Current.Pointer;
        var point = GetWorldPositionFromScreen(pointer.Position);
        if (pointer.PressedThisFrame)
        {
            // The start snaps to the nearest node, however far from the figure the press was
            // within FindCloseNode's limit.
            startPos = Figure.FindCloseNode(point).pos;
            Trace.SetStartDrawProgress(startPos);
            isDragging = true;
        }
        if (pointer.IsDown && isDragging)
        {
            closestPoint = Figure.FindCloseNode(point).pos;
            // The trace gets the pointer's own place, not the snapped one.
            Trace.UpdateDrawPath(point);
            UpdateLineRenderer();
        }
        if (pointer.ReleasedThisFrame)
        {
            isDragging = false;
            Trace.OnHandUp();
            UpdateLineRenderer();
        }
    }

    private LineRenderer AddStroke(string name, float width, Color color) => new Node(name, Node).Add(new LineRenderer { Width = width, Tint = color });

    /// <summary>It stands in the window's corner, wherever the figure is.</summary>
    private Node CreateButton()
    {
        var made = Layouts.Library.CreateFromTemplate("small-button", "Clear", ("text", "Click Me"), ("font-size", "26"));
        made.SetParent(Engine.Current.Root, keepPlace: false);
        // Anchors and pivot share the upper left corner, so (10, -10) means 10 to the right and 10
        // down.
        made.AnchorMin = made.AnchorMax = made.Pivot = new(0, 1);
        (made.AnchoredPosition, made.Size) = (new(10, -10), new(150, 50));
        made.Get<Button>()!.Clicked += () =>
        {
            HostLog.Info("Button clicked!");
            Reset();
        };
        return made;
    }
}
