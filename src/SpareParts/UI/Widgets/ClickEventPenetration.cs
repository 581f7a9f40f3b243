using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps clicks from what is above its node in the tree.</summary>
public sealed class ClickEventPenetration : Component, IClickHandler
{
    void IClickHandler.OnClick(PointerEvent pointer)
    {
    }
}
