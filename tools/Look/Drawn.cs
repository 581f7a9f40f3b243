/*
 * Builds nodes for drawn scenes through extension methods that return what they made, so calls can
 * be chained or nested. At does the placing; Shape and Sprite add a graphic to its node, and
 * Button puts a Text on a Shape. Text takes no place of its own but fills its parent.
 */
using System.Numerics;
using Cardwise.Host;

namespace Cardwise.Look;

/// <summary>Short ways to put things where a drawing shows them: measured from the upper left corner, y downwards.</summary>
public static class Drawn
{
    public static Node At(this Node parent, float x, float y, float width, float height, string name = "Node")
    {
        var node = new Node(name);
        // Both anchors sit in the parent's upper left corner, so the size is absolute and doesn't
        // follow the parent's.
        node.AnchorMin = node.AnchorMax = new(0, 1);
        node.Size = new(width, height);
        // The position is that of the node's middle, with y upwards. At x 10, y 20, 100 wide and
        // 40 high it becomes (60, -40).
        node.AnchoredPosition = new(x + width / 2, -y - height / 2);
        node.SetParent(parent, keepPlace: false);
        return node;
    }

    public static Node Shape(this Node parent, string style, float x, float y, float width, float height)
    {
        var node = parent.At(x, y, width, height, style);
        node.Add<Shape>().StyleName = style;
        return node;
    }

    public static Node Sprite(this Node parent, string sprite, float x, float y, float width, float height, string color = "white")
    {
        var node = parent.At(x, y, width, height, sprite);
        var image = node.Add<Image>();
        image.SpriteName = sprite;
        image.Tint = Styles.Color(color);
        return node;
    }

    public static Text Text(
        this Node parent, string value, float size, string color = "white", string style = "plain", FontWeight weight = FontWeight.Black)
    {
        var node = new Node("Text", parent);
        node.Fill();
        var text = node.Add<Text>();
        (text.Value, text.FontSize, text.Weight, text.Color, text.StyleName) = (value, size, weight, Styles.Color(color), style);
        return text;
    }

    /// <summary>A button with its label 2 above the middle.</summary>
    public static Node Button(this Node parent, string style, string label, float x, float y, float width, float height, float size)
    {
        var node = parent.Shape(style, x, y, width, height);
        // The label's style is "button" and the last word of the shape's style: "big green" gives
        // "button green". Without a space LastIndexOf is -1, so the whole style is taken.
        node.Text(label, size, style: $"button {style[(style.LastIndexOf(' ') + 1)..]}").Node.Fill(24, 4, 24, 0);
        return node;
    }
}
