/*
 * Turns a tap into a link id by asking the MyMeshText on its node, and hands that id to a single
 * replaceable callback.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Tells which link was tapped in the text beside it.</summary>
public sealed class MeshTextClick : Component, IClickHandler
{
    public Action<string>? mLinkClick { get; set; }

    public void SetLinkClick(Action<string>? linkClick) => mLinkClick = linkClick;

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        // Without a text or a link at that point, nothing is called.
        if (Get<MyMeshText>()?.LinkAt(Node.ToLocal(pointer.Position)) is not { } id) return;
        Log.log("linkInfo.GetLinkID():" + id, LogColor.Green);
        mLinkClick?.Invoke(id);
    }
}
