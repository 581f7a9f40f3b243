using System.Numerics;

namespace Cardwise.Host;

/// <summary>A drawn form in the node's rectangle: buttons, sheets, tickets, pills, bars. Edges and shadows reach beyond it.</summary>
public sealed class Shape : PictureGraphic
{
    private ShapeStyle style = ShapeStyle.White;
    private string styleName = "";
    private float? radius;
    private IReadOnlyList<float> notches = [];
    private float sunk;

    public ShapeStyle Style
    {
        get => style;
        set
        {
            styleName = "";
            Change(ref style, value);
        }
    }

    /// <summary>The style by its name, such as "button green" or "sheet".</summary>
    public string StyleName
    {
        get => styleName;
        set
        {
            Style = Styles.Shape(value);
            styleName = value;
        }
    }

    /// <summary>Takes the place of the style's own radius.</summary>
    public float? Radius { get => radius; set => Change(ref radius, value); }

    /// <summary>Where a ticket's dividing lines lie, measured from its top, or from its bottom when negative.</summary>
    public IReadOnlyList<float> Notches { get => notches; set => Change(ref notches, value); }

    /// <summary>How far a button's face was pressed into its edge.</summary>
    public float Sunk { get => sunk; set => Change(ref sunk, value); }

    protected override Picture? CreatePicture(Vector2 size) =>
        size.X <= 0 || size.Y <= 0 ? null : new ShapePicture(sunk > 0 ? style.SinkBy(sunk) : style, new(size.X, size.Y), radius ?? style.Radius, notches);
}
