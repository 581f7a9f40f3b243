using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Opens the address of the link that was tapped in the text beside it.</summary>
public sealed class LinkOpener : Component, IClickHandler
{
    void IClickHandler.OnClick(PointerEvent pointer)
    {
        if (Get<Text>()?.LinkAt(Node.ToLocal(pointer.Position)) is { } address) Device.OpenAddress(address);
    }
}
