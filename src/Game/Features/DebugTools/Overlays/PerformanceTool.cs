/*
 * Draws an overlay box with frame rate, drawing counts and memory, refreshed on every frame while
 * enabled. OnEnable builds the box, its label and the recorders; OnFrame needs them, calls
 * RefreshUI to renew statsText, and copies that into the label. OnDisable drops the recorders and
 * destroys the box, and the next OnEnable makes new ones. The last figures live in fields and
 * outlast a disable. Without recorders RefreshUI still works, with memory at 0.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using Cardwise.Host;

namespace MainGame;

/// <summary>Frame rate, drawing counts and memory in the upper left corner of its node. It knows nothing of the game.</summary>
public sealed class PerformanceTool : Component
{
    private const int WindowFrames = 30, LowFps = 20, ManyDrawCalls = 100, Megabyte = 1024 * 1024, AboveAll = 31000;

    // In pixels, so that it is as legible in a small window.
    private static readonly Vector2 Corner = new(10, -30), Size = new(340, 180);

    private readonly StringBuilder _sb = new(500);
    private ProfilerRecorder? systemMemoryRecorder, gcMemoryRecorder, dcTimeRecorder, vcTimeRecorder, tcTimeRecorder;
    private Node? box;
    private Text? label;
    private int count;
    private float deltaTime, _lastFps, _lastDc, _lastVc, _lastTc;

    public Func<string, long> ReadCounter { get; init; } = ProfilerRecorder.ReadHost;

    public string statsText { get; private set; } = "";

    /// <summary>A recorder holds one sample, which is its own mean; 0 for one that is not running.</summary>
    public static double GetRecorderFrameAverage(ProfilerRecorder? recorder) => recorder?.LastValue ?? 0;

    /// <summary>Counts one frame and writes the text anew.</summary>
    public void RefreshUI()
    {
        deltaTime += Engine.Current.Clock.DeltaTime;
        if (++count == WindowFrames)
        {
            // 30 frames in 0.5 s give 60. Until the first window is full the rate stays 0, which
            // counts as bad and shows in red.
            if (deltaTime > 0) _lastFps = WindowFrames / deltaTime;
            (count, deltaTime) = (0, 0);
        }
        KeepUnlessZero(dcTimeRecorder, ref _lastDc);
        KeepUnlessZero(vcTimeRecorder, ref _lastVc);
        KeepUnlessZero(tcTimeRecorder, ref _lastTc);

        _sb.Clear();
        AppendFigure("FPS", _lastFps, isBad: _lastFps < LowFps);
        AppendFigure("Draw Calls", _lastDc, isBad: _lastDc > ManyDrawCalls);
        _sb.Append(CultureInfo.InvariantCulture, $"Vertices: {_lastVc}\nTriangles: {_lastTc}\n");
        _sb.Append(CultureInfo.InvariantCulture, $"GC Memory: {Megabytes(gcMemoryRecorder)} MB\nSystem Memory: {Megabytes(systemMemoryRecorder)} MB\n");
        // Compares before building the string, so that a frame without a change allocates no new
        // text.
        if (!_sb.Equals(statsText.AsSpan())) statsText = _sb.ToString();
    }

    protected override void OnEnable()
    {
        var upperLeft = Vector2.UnitY;
        box = new Node("Stats", Node) { AnchorMin = upperLeft, AnchorMax = upperLeft, Pivot = upperLeft, Size = Size };
        box.Add(new Canvas { OverridesOrder = true, Order = AboveAll, TakesTaps = false });
        box.Add(new Shape { Tint = Color.Black.Fade(0.7f), Radius = 0 });
        var words = new Node("Label", box);
        words.Fill(left: 6);
        label = words.Add(new Text
        {
            FontSize = 26, LineHeight = 1.12f, Color = new(0, 1, 0), IsRich = true, Align = TextAlign.Left, VerticalAlign = TextVerticalAlign.Top,
        });
        systemMemoryRecorder = new(ProfilerRecorder.SystemMemory, ReadCounter);
        gcMemoryRecorder = new(ProfilerRecorder.GcMemory, ReadCounter);
        dcTimeRecorder = new(ProfilerRecorder.DrawCalls, ReadCounter);
        vcTimeRecorder = new(ProfilerRecorder.Vertices, ReadCounter);
        tcTimeRecorder = new(ProfilerRecorder.Triangles, ReadCounter);
    }

    protected override void OnFrame()
    {
        RefreshUI();
        // Cancels the canvas scaling: at 2 pixels per unit the scale is 0.5, so the 340 units of
        // width still cover 340 pixels, and the offset from the corner shrinks likewise.
        var unitsPerPixel = 1 / Engine.Current.Scaler.PixelsPerUnit;
        (box!.Scale, box.AnchoredPosition) = (new(unitsPerPixel), Corner * unitsPerPixel);
        label!.Value = statsText;
    }

    protected override void OnDisable()
    {
        systemMemoryRecorder = gcMemoryRecorder = dcTimeRecorder = vcTimeRecorder = tcTimeRecorder = null;
        box?.Destroy();
    }

    /// <summary>
    /// Whole megabytes, rounded down: 1.9 MB reads 1.
    /// </summary>
    private static long Megabytes(ProfilerRecorder? recorder) => (recorder?.Sample() ?? 0) / Megabyte;

    /// <summary>
    /// A counter that reads 0, or a missing recorder, leaves the earlier figure standing.
    /// </summary>
    private static void KeepUnlessZero(ProfilerRecorder? recorder, ref float figure)
    {
        if (recorder?.Sample() is { } value and not 0) figure = value;
    }

    /// <summary>
    /// The colour tags rely on the label being created with IsRich.
    /// </summary>
    private void AppendFigure(string caption, float figure, bool isBad) =>
        _sb.Append(CultureInfo.InvariantCulture, $"{caption}: {(isBad ? "<color=red>" : "")}{figure:F1}{(isBad ? "</color>" : "")}\n");
}
