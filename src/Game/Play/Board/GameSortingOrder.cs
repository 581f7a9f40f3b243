using Cardwise.Host;

namespace MainGame;

/// <summary>
/// Lifts a card out of its place on the board while it moves or lies in the tray, so that it is drawn above all others, and
/// puts it back.
/// </summary>
public sealed class GameSortingOrder : MyBehaviour
{
    /// <summary>Above everything of the play screen. One for all cards.</summary>
    public static Node? TopParent { get; set; }

    /// <summary>Where the card belongs.</summary>
    public Node? OriginParent { get; set; }

    public bool IsTop
    {
        get => TopParent != null && Node.Parent == TopParent;
        set
        {
            OriginParent ??= Node.Parent;
            if (value == IsTop || TopParent == null) return;
            Node.SetParent(value ? TopParent : OriginParent);
        }
    }
}
