using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>The open panels and their buttons, as the robot looks through them.</summary>
internal static class Screens
{
    /// <summary>The panels on the screen, the topmost first.</summary>
    public static List<AbstractPanel> Panels() => [.. PanelsBelow(Engine.Current.Root).OrderByDescending(panel => panel.sortingOrder)];

    /// <summary>Whether the panel stands between the player and the home screen or the level. Notices go by themselves.</summary>
    public static bool IsPopup(AbstractPanel panel) =>
        panel is not (HomePanel or HomeWithSwitchPanel or GamePanel or GameFloatingPanel or TaskPopPanel or DialogPanel or EffectPanel or BaseTipPanel or ReminderCardPanel or HouseBannerPanel);

    public static List<Node> Buttons(AbstractPanel panel, Func<Node, bool>? isWanted = null) =>
        [.. panel.Node.AllBelow<Button>().Where(button => button.Interactable && isWanted?.Invoke(button.Node) != false && Reach(button.Node) != null).Select(button => button.Node)];

    /// <summary>A place where a tap gets to the part; null while it is hidden or covered, also by a button that lies on it.</summary>
    public static Vector2? Reach(Node part) =>
        Sight.FindAim(part) is { } aim && Engine.Current.Pointer.TopmostAt(aim)?.GetAbove<Button>() is var met && (part.Get<Button>() ?? met) == met ? aim : null;

    /// <summary>Whether a tap at the place meets the panel and none of its buttons.</summary>
    public static bool IsBare(AbstractPanel panel, Vector2 place)
    {
        for (var node = Engine.Current.Pointer.TopmostAt(place); node != null && node.Get<Button>() == null; node = node.Parent)
            if (node == panel.Node) return true;
        return false;
    }

    private static IEnumerable<AbstractPanel> PanelsBelow(Node node) =>
        node.Children.Where(child => child.Active).SelectMany(child => child.Get<AbstractPanel>() is { } panel ? [panel] : PanelsBelow(child));
}
