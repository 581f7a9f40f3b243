/*
 * Sets a node's anchors, pivot, size and offset for one of four placements, and does nothing for a
 * null node.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Hangs a node at a corner of its parent, or stretches it over the parent.</summary>
public static class UIRectEX
{
    public enum AnchorType { TopRight, TopLeft, Stretch, StretchTop }

    public static void SetAnchor(Node? rect, AnchorType anchorType)
    {
        if (rect == null) return;
        // Read before the anchors move, so that the corner cases can put the same size back.
        var size = rect.Size;
        switch (anchorType)
        {
            case AnchorType.TopRight or AnchorType.TopLeft:
                var side = anchorType == AnchorType.TopRight ? 1 : 0;
                rect.AnchorMin = rect.AnchorMax = new(side, 1);
                rect.Pivot = new(0.5f);
                rect.Size = size;
                // The pivot is the centre, so half the size brings the edges flush with the
                // corner: 100 by 40 gives (-50, -20) at the right and (50, -20) at the left.
                rect.AnchoredPosition = new(size.X * (0.5f - side), -size.Y / 2);
                break;
            case AnchorType.Stretch:
                rect.Fill();
                break;
            case AnchorType.StretchTop:
                rect.Pivot = new(0.5f, 1);
                rect.AnchorMin = new(0, 1);
                rect.AnchorMax = new(1, 1);
                rect.SizeDelta = rect.AnchoredPosition = default;
                break;
        }
    }
}
