using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A hand that taps on a part of the screen and goes wherever that goes. Without a target it is not seen.</summary>
public sealed class PointingHand : MyBehaviour
{
    /// <summary>The finger rests on the lower third.</summary>
    private const float Height = 0.36f;

    /// <summary>It would hide what is no higher than this, and so points at it from below.</summary>
    private const float Small = 80;

    /// <summary>How far below it the finger then taps, so that it stays in sight.</summary>
    private const float Gap = 14;

    /// <summary>Below a target that stands lower there is no room for the hand, so it comes from the side, that of the middle.</summary>
    private const float Room = 250;

    /// <summary>How far the hand lies to the right of its finger. Closer to the window's edge it comes from the left.</summary>
    private const float Reach = 150;

    private const float LowTurn = 88;

    [Bound] private readonly Node hand = null!;

    private Node? target;

    public Node? Target
    {
        get => target;
        set
        {
            target = value;
            Follow();
        }
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        var isShown = target is { ActiveInHierarchy: true };
        hand.Active = isShown;
        if (!isShown) return;
        Node.Position = target!.ToWorldPoint(new(target.Rect.Middle.X, target.Rect.Min.Y + (target.Height > Small ? Height * target.Height : -Gap)));
        var isLow = Node.Position.Y - Room < Engine.Current.Root.Rect.Min.Y;
        var isAtEdge = Node.Position.X + Reach > Engine.Current.Root.Rect.Max.X;
        var side = isAtEdge || isLow && Node.Position.X > 0 ? -1 : 1;
        Node.Scale = new(side, 1);
        Node.Rotation = isLow ? side * LowTurn : 0;
    }
}
