using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A tap area on the layer that is never drawn.</summary>
public sealed class RaycastArea : RaycastTarget
{
    protected override void OnEnable() => Node.Layer = Node.UnseenLayer;
}
