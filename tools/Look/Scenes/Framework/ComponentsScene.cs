/*
 * Draws one embedded layout over a full-size gradient ground; the state is the layout's name, and
 * an empty state takes the first of the list.
 */
using Cardwise.Host;

namespace Cardwise.Look;

public sealed class ComponentsScene : Scene
{
    public override string About => "the commonest shared templates in all their looks";

    public override IReadOnlyList<string> States => ["components", "event-parts", "rule-parts"];

    public override void Build(Node root, LookOptions options)
    {
        var ground = new Node("Ground", root);
        ground.Fill();
        ground.Add<Shape>().Style = new() { Fill = new(new ColorStop(0, Hex("#69BBD2")), new ColorStop(0.55f, Hex("#2F82A4")), new ColorStop(1, Hex("#215F82"))) };
        EmbeddedLayout.Create(options.State.Length > 0 ? options.State : States[0]).SetParent(root, keepPlace: false);
    }

    /// <summary>
    /// A text that does not parse throws here, because the null result has no value.
    /// </summary>
    private static Color Hex(string text) => Color.Parse(text)!.Value;
}
