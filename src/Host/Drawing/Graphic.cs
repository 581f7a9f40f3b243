using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Something that is drawn in its node's rectangle and can catch taps there.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies every colour of the picture, alpha included. Changing it costs nothing.</summary>
    public Color Tint { get; set; } = Color.White;

    public float Alpha { get => Tint.A; set => Tint = Tint.Fade(value); }

    /// <summary>Whether taps on the rectangle end here. Off for pure decoration.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>Whether a tap at a point of the node's own space meets this graphic.</summary>
    public virtual bool Catches(Vector2 local) => Node.Rect.Contains(local);

    /// <summary>Leaves nothing to be seen behind its rectangle. What a ground covers wholly is not drawn.</summary>
    protected internal virtual bool IsOpaque => false;

    /// <summary>Grows with every change of the picture itself.</summary>
    protected int Version { get; private set; } = 1;

    /// <summary>All that is drawn, in the space that <see cref="Painter"/> gives.</summary>
    internal virtual SKRect Covers => SKRect.Create(Node.Width, Node.Height);

    /// <summary>The pixels that it draws on.</summary>
    internal virtual SKRect GetPlace(in FrameView view) => view.MatrixOf(Node).MapRect(Covers);

    /// <summary>Tells of the pictures that <see cref="Draw"/> is about to need, for those of a new screen to be made together.</summary>
    internal virtual void Prepare(Preparer preparer)
    {
    }

    protected internal abstract void Draw(Painter painter);

    /// <summary>Adds whatever changes the looks without <see cref="MarkChanged"/>. Only what has changed is drawn anew.</summary>
    protected internal virtual void AddLooks(ref LooksHash hash)
    {
        hash.Add(Version);
        hash.Add(Tint);
    }

    /// <summary>What was drawn is out of date.</summary>
    protected void MarkChanged() => Version++;

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkChanged();
    }
}
