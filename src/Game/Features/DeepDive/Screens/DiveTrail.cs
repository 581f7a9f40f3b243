using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The dotted bows from one stop of the path to the next; golden where the player has been.</summary>
public sealed class DiveTrail : MyBehaviour
{
    private const float DotGap = 28;

    /// <summary>A bow begins and ends below the middle of its stops, behind their ledges.</summary>
    private static readonly Vector2 Leaving = new(0, -20), Arriving = new(0, -90);

    [Bound("Dot")] private readonly Node dotTemplate = null!;

    private readonly List<(int Leg, Shape Dot)> dots = [];

    public void Join(IReadOnlyList<Node> stops)
    {
        for (var leg = 0; leg < stops.Count - 1; leg++)
            AddBow(leg, Node.ToLocal(stops[leg].Position) + Leaving, Node.ToLocal(stops[leg + 1].Position) + Arriving);
    }

    public void ShowGone(int legs)
    {
        foreach (var (leg, dot) in dots) dot.StyleName = leg < legs ? "route-dot" : "route-dot-ahead";
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private void AddBow(int leg, Vector2 from, Vector2 to)
    {
        var bend = new Vector2(to.X, from.Y);
        var last = from;
        for (var share = 0f; share <= 1; share += 0.002f)
        {
            var place = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
            if (Vector2.Distance(last, place) < DotGap) continue;
            var dot = dotTemplate.Copy(Node);
            dot.LocalPosition = last = place;
            dot.Active = true;
            dots.Add((leg, dot.Get<Shape>()!));
        }
    }
}
