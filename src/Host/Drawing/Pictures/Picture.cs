using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Something that is drawn once and kept. Its space is that of the node's rectangle: canvas units, y down, the origin in the
/// upper left corner.
/// </summary>
public abstract class Picture
{
    private SKRect? bounds;

    /// <summary>Pictures with equal keys look the same and share what was drawn.</summary>
    public virtual object Key => this;

    /// <summary>All that the picture covers, shadows included.</summary>
    public SKRect Bounds => bounds ??= Measure();

    /// <summary>The one colour that fills all of it, if there is no more to it. Then no pixels are kept.</summary>
    public virtual Color? Plain => null;

    /// <summary>To read its file takes so long that it may appear a little after what is around it, so that no frame waits.</summary>
    internal virtual bool MayComeLate => false;

    public abstract void Paint(SKCanvas canvas);

    /// <summary>Says once what <see cref="Bounds"/> are.</summary>
    protected abstract SKRect Measure();
}
