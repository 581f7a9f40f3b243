/*
 * Shows the one-stroke figure untouched, or with a route traced over it. The base Run goes first,
 * then "finished" follows WholeFigure and "failed" follows RoundInCircles, both leaving the
 * pointer down. The messages in ExpectedErrors are declared as expected because the prototype
 * reports its result through them.
 */
using Cardwise.Host;
using Cardwise.Prototypes;

namespace Cardwise.Look;

public sealed class OneStrokeScene() : PrototypeScene("one-stroke", typeof(LineDraw))
{
    public override string About => "prototype: a figure to trace in one stroke";

    public override IReadOnlyList<string> States => ["fresh", "finished", "failed"];

    /// <summary>This is how the prototype tells the end of a trace.</summary>
    protected override IReadOnlyList<string> ExpectedErrors => ["draw one line finish", "can not draw one line"];

    public override void Run(HeadlessHost host, LookOptions options)
    {
        base.Run(host, options);
        if (options.State is "finished" or "failed")
            host.Trace(Screen.GetBelow<LineDraw>()!, options.State == "finished" ? FigureTracing.WholeFigure : FigureTracing.RoundInCircles);
    }
}
