/*
 * Builds the text that DebugLogger and MemoryMgr write on the screen; each keeps the returned Text
 * and sets its Value.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lines for a developer's eye, over every screen and dead to taps.</summary>
internal static class ScreenReadout
{
    private const float Margin = 24;

    public static Text Create(Node owner, Color color, TextVerticalAlign edge)
    {
        var node = new Node("Readout", owner);
        // Fills the owner and its ancestors up to, but without, the topmost node, as the readout's
        // margins are laid out inside them.
        for (var above = owner; above.Parent != null; above = above.Parent) above.Fill();
        node.Fill(Margin, Margin, Margin, Margin);
        node.Add(new Canvas { OverridesOrder = true, Order = short.MaxValue, TakesTaps = false });
        return node.Add(new Text
        {
            IsRich = false,
            FontSize = 28,
            Color = color,
            Style = new() { OutlineColor = Color.White, OutlineWidth = 3 },
            Align = TextAlign.Left,
            VerticalAlign = edge,
            Fit = TextFit.Wrap,
        });
    }
}
