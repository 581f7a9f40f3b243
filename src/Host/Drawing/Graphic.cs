namespace Cardwise.Host;

/// <summary>Something that is drawn in its node's rectangle and can catch taps there.</summary>
public abstract class Graphic : Component
{
    private Color tint = Color.White;

    /// <summary>Multiplies every colour of the picture, alpha included.</summary>
    public Color Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tint = value;
            MarkChanged();
        }
    }

    public float Alpha { get => Tint.A; set => Tint = Tint.Fade(value); }

    /// <summary>Whether taps on the rectangle end here. Off for pure decoration.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>The picture must be made anew before it is drawn again.</summary>
    protected virtual void MarkChanged() { }
}
