using Cardwise.Host;

namespace MainGame;

/// <summary>One of the places along which the chain winds. The boxes are its neighbours, and move from place to place.</summary>
public sealed class EndlessBoxContainer : MyBehaviour
{
    public const float MoveSeconds = 0.3f;

    public EndlessBox endlessBox { get; private set; } = null!;

    /// <summary>The box stands here at once.</summary>
    public void FillBox(EndlessBox box)
    {
        endlessBox = box;
        box.Node.LocalPosition = Node.LocalPosition;
    }

    /// <summary>The box comes here from where it is.</summary>
    public Tween Fetch(EndlessBox box)
    {
        endlessBox = box;
        return box.Node.MoveLocalTo(Node.LocalPosition, MoveSeconds);
    }
}
