using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Enlarges a picture, keeping its shape, until it leaves nothing of its parent bare.</summary>
public sealed class CoverParent : Component
{
    protected override void OnEnable() => Cover();

    protected override void OnLateFrame() => Cover();

    private void Cover()
    {
        if (Node.Parent is not { } parent) return;
        var scale = MathF.Max(1, MathF.Max(parent.Width / Node.Width, parent.Height / Node.Height));
        if (Node.Scale.X != scale) Node.Scale = new(scale);
    }
}
