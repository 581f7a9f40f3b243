using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>What a person sees on the screen and can reach with a finger.</summary>
internal static class Screens
{
    /// <summary>Where on a part a finger tries, in shares of its size from the middle.</summary>
    private static readonly Vector2[] Spots = [new(0, 0), new(0.3f, 0.3f), new(-0.3f, -0.3f), new(-0.3f, 0.3f), new(0.3f, -0.3f)];

    /// <summary>The panels on the screen, the topmost first.</summary>
    public static List<AbstractPanel> Panels() => [.. PanelsBelow(Engine.Current.Root).OrderByDescending(panel => panel.sortingOrder)];

    /// <summary>Whether the panel stands between the player and the home screen or the level. Notices go by themselves.</summary>
    public static bool IsPopup(AbstractPanel panel) =>
        panel is not (HomePanel or HomeWithSwitchPanel or GamePanel or GameFloatingPanel or DialogPanel or EffectPanel or BaseTipPanel);

    public static List<Node> Buttons(AbstractPanel panel, Func<Node, bool>? isWanted = null) =>
        [.. panel.Node.AllBelow<Button>().Where(button => button.Interactable && isWanted?.Invoke(button.Node) != false && Reach(button.Node) != null).Select(button => button.Node)];

    /// <summary>A place where a tap gets to the part; null while it is hidden or covered.</summary>
    public static Vector2? Reach(Node part)
    {
        if (!part.ActiveInHierarchy || !Group.AllowsInput(part) || !IsSeen(part)) return null;
        foreach (var spot in Spots)
        {
            var place = part.ToWorldPoint(part.Rect.Middle + spot * new Vector2(part.Width, part.Height));
            if (Engine.Current.Root.Rect.Contains(place) && Engine.Current.Pointer.TopmostAt(place) is { } hit && IsPartOf(hit, part)) return place;
        }
        return null;
    }

    /// <summary>Whether a tap at the place meets the panel and none of its buttons.</summary>
    public static bool IsBare(AbstractPanel panel, Vector2 place)
    {
        for (var node = Engine.Current.Pointer.TopmostAt(place); node != null && node.Get<Button>() == null; node = node.Parent)
            if (node == panel.Node) return true;
        return false;
    }

    /// <summary>A button on a sheet that is a button too keeps its taps to itself.</summary>
    private static bool IsPartOf(Node hit, Node part)
    {
        var node = hit;
        while (node != null && node != part && (node.Get<Button>() == null || part.Get<Button>() == null)) node = node.Parent;
        return node == part;
    }

    private static IEnumerable<AbstractPanel> PanelsBelow(Node node) =>
        node.Children.Where(child => child.Active).SelectMany(child => child.Get<AbstractPanel>() is { } panel ? [panel] : PanelsBelow(child));

    /// <summary>A dim that takes taps may be clear, but what has faded or shrunk away is not there.</summary>
    private static bool IsSeen(Node node)
    {
        for (var above = node; above != null; above = above.Parent)
            if (above.Get<Group>() is { Alpha: < 0.5f } || above.Scale.X == 0) return false;
        return true;
    }
}
