using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Fades its graphic the more, the more nodes stand behind it among its parent's children.</summary>
public sealed class AlphaGradient : Component
{
    public float MaxStep { get; set; } = 0.2f;

    protected override void OnFrame()
    {
        if (Node.Parent is not { } parent || Get<Graphic>() is not { } target) return;
        var count = parent.Children.Count;
        target.Alpha = Math.Clamp(1 - Math.Min(MaxStep, 1f / count) * (count - Node.SiblingIndex), 0.2f, 1);
    }
}
