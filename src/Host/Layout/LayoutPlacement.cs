using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// Places a node as its line says. Files measure as a drawing does: x and y of the upper left corner from the parent's upper
/// left corner, y downwards. <c>pin</c> tells which side of the parent the node keeps its distance to when the parent grows.
/// </summary>
internal static class LayoutPlacement
{
    private static readonly HashSet<string> Keys = ["at", "size", "fill", "pin", "pivot", "scale", "turn", "off", "tag", "layer", "alpha", "order", "slot"];

    public static bool IsPlacement(string key) => Keys.Contains(key);

    /// <summary>Applies the placement values and returns the size that the node has while its parent has the size drawn in the file.</summary>
    public static Vector2 Apply(Node node, Func<string, string?> value, Vector2 parentSize)
    {
        if (value("pivot") is { } pivot) node.Pivot = Vector(pivot);
        var size = parentSize;
        if (value("fill") is { } fill)
        {
            var margins = fill == "on" ? [0, 0, 0, 0] : LayoutValues.Numbers(fill);
            if (margins.Length == 1) margins = [margins[0], margins[0], margins[0], margins[0]];
            node.Fill(margins[0], margins[3], margins[2], margins[1]);
            size = parentSize - new Vector2(margins[0] + margins[2], margins[1] + margins[3]);
        }
        else if (value("at") is { } at)
        {
            var parts = at.Split(',');
            size = parts.Length > 2 ? Vector($"{parts[2]},{parts[3]}") : Size(value, new(100));
            var corner = new Vector2(Distance(parts[0], parentSize.X - size.X), Distance(parts[1], parentSize.Y - size.Y));
            Pin(node, value("pin") ?? SidesOf(parts), corner, size, parentSize);
        }
        else
        {
            size = Size(value, new(100));
            Pin(node, value("pin") ?? "", (parentSize - size) / 2, size, parentSize);
        }

        if (value("scale") is { } scale) node.Scale = Vector(scale);
        if (value("turn") is { } turn) node.Rotation = -LayoutValues.Numbers(turn)[0];
        if (value("off") is "on") node.Active = false;
        if (value("tag") is { } tag) node.Tag = tag;
        if (value("layer") is { } layer) node.Layer = (int)LayoutValues.Numbers(layer)[0];
        if (value("alpha") is { } alpha) node.GetOrAdd<Group>().Alpha = LayoutValues.Numbers(alpha)[0];
        if (value("order") is { } order)
        {
            var canvas = node.GetOrAdd<Canvas>();
            canvas.OverridesOrder = true;
            canvas.Order = (int)LayoutValues.Numbers(order)[0];
        }
        return size;
    }

    /// <summary>A number, or one that counts from the middle or the far end of the room that is left: "mid", "end-24".</summary>
    private static float Distance(string text, float room)
    {
        var start = text.StartsWith("mid", StringComparison.Ordinal) ? room / 2 : text.StartsWith("end", StringComparison.Ordinal) ? room : 0;
        var number = char.IsLetter(text[0]) ? text[3..] : text;
        return number == "" ? start : start + LayoutValues.Numbers(number)[0];
    }

    private static string SidesOf(string[] at) =>
        (at[0].StartsWith("end", StringComparison.Ordinal) ? "right" : "") + (at[1].StartsWith("end", StringComparison.Ordinal) ? "bottom" : "");

    private static void Pin(Node node, string pin, Vector2 corner, Vector2 size, Vector2 parentSize)
    {
        var wide = pin.Contains("wide");
        var tall = pin.Contains("tall");
        var x = pin.Contains("left") ? 0 : pin.Contains("right") ? 1 : 0.5f;
        var y = pin.Contains("top") ? 1 : pin.Contains("bottom") ? 0 : 0.5f;
        node.AnchorMin = new(wide ? 0 : x, tall ? 0 : y);
        node.AnchorMax = new(wide ? 1 : x, tall ? 1 : y);
        var lower = new Vector2(corner.X, parentSize.Y - corner.Y - size.Y);
        node.OffsetMin = lower - parentSize * node.AnchorMin;
        node.OffsetMax = lower + size - parentSize * node.AnchorMax;
    }

    private static Vector2 Size(Func<string, string?> value, Vector2 otherwise) => value("size") is { } size ? Vector(size) : otherwise;

    private static Vector2 Vector(string text)
    {
        var numbers = LayoutValues.Numbers(text);
        return numbers.Length == 1 ? new(numbers[0]) : new(numbers[0], numbers[1]);
    }
}
