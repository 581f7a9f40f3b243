using Cardwise.Host;

namespace MainGame;

/// <summary>A hint that does not stand in the way: a click on it can go on to what it covers.</summary>
public abstract class ClickThroughBubble : MyBehaviour, IClickHandler
{
    /// <summary>What the hint is about.</summary>
    public Node? clickTarget { get; set; }

    void IClickHandler.OnClick(PointerEvent pointer) =>
        OnClick(Engine.Current.Pointer.HitsAt(pointer.Position).Find(hit => !IsWithin(hit, Node)));

    /// <param name="beneath">What the click would have met without the hint.</param>
    protected abstract void OnClick(Node? beneath);

    protected bool IsTarget(Node? node) => IsWithin(node, clickTarget);

    protected void GiveWayTo(Node? beneath)
    {
        Node.Active = false;
        if (beneath != null) Engine.Current.Pointer.Click(beneath);
    }

    private static bool IsWithin(Node? node, Node? whole) => node != null && (node == whole || IsWithin(node.Parent, whole));
}
