using Cardwise.Host;

namespace MainGame;

/// <summary>For a layer over the cards: tells its owner of a click, who may hand it on to what lies beneath.</summary>
public sealed class ClickPass : Component, IClickHandler
{
    public event Action<PointerEvent>? onClick;

    /// <summary>Lets every handler of a kind answer that lies under the pointer, but for those of the node that was hit.</summary>
    public static void PassEvent<T>(PointerEvent data, Action<T, PointerEvent> function)
    {
        var beneath = Engine.Current.Pointer.HitsAt(data.Position).Where(node => node != data.Hit);
        foreach (var handler in beneath.SelectMany(node => node.Components.OfType<T>()).ToList()) function(handler, data);
    }

    public void OnClick(PointerEvent pointer) => onClick?.Invoke(pointer);
}
