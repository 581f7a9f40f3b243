using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps a piece of interface over a node that moves.</summary>
public sealed class WorldUIBindTransform : WorldUI
{
    public Node? followTransform { get; set => Rebind(ref field, value); }

    protected override void OnWorldUIBinding() => binding.Set(targetUI, followTransform, uiOffset, worldOffset);

    protected override bool IsNeedUpdate() => followTransform is { IsAlive: true } followed && IsWorldPositionInView(followed.Position);
}
