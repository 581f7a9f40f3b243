using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps the particles below its node inside that node's rectangle, and tells where that lies.</summary>
public sealed class EffectMask : Component
{
    public float minX => Node.Position.X + Node.Rect.Min.X;

    public float minY => Node.Position.Y + Node.Rect.Min.Y;

    public float maxX => minX + Node.Width;

    public float maxY => minY + Node.Height;

    protected override void OnCreate() => Node.GetOrAdd<ClipMask>();
}
