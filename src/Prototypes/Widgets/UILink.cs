/*
 * Reads the local positions of both pictures in OnStart and lays Line from one to the other; later
 * moves of the pictures are not followed. The positions are used unchanged under mapContent, so
 * they have to be in its space.
 */
namespace Pennor;

/// <summary>Stretches a line between two pictures of a map, once, when it starts.</summary>
public sealed class UILink : Component
{
    public Node Line { get; set; } = null!;

    public Node mapContent { get; set; } = null!;

    public Image BeginUI { get; set; } = null!;

    public Image EndUI { get; set; } = null!;

    public Vector2 BeginPos { get; private set; }

    public Vector2 targetPos { get; private set; }

    public static Vector2 GetBetweenPoint(Vector2 start, Vector2 end) => start + (end - start) / 2;

    /// <summary>Degrees from straight down; negative for a way to the right.</summary>
    public static float GetAngle(Vector2 start, Vector2 end)
    {
        var way = end - start;
        if (way.Length() < 1e-15f) return 0;
        // The clamp keeps rounding from pushing the cosine past 1, where Acos gives NaN. From (0,
        // 0) to (10, 0) the cosine is 0, so the result is -90.
        var angle = float.RadiansToDegrees((float)Math.Acos(Math.Clamp(-way.Y / way.Length(), -1, 1)));
        return way.X > 0 ? -angle : angle;
    }

    public void CreateLine(Vector2 start, Vector2 end)
    {
        Line.SetParent(mapContent);
        Line.LocalPosition = GetBetweenPoint(start, end);
        Line.Rotation = -GetAngle(start, end);
        Line.Scale = new(20, 1);
        Line.Size = new(5, Math.Max(1, Vector2.Distance(start, end)));
        Line.MoveToBack();
    }

    protected override void OnStart()
    {
        (BeginPos, targetPos) = (BeginUI.Node.LocalPosition, EndUI.Node.LocalPosition);
        CreateLine(BeginPos, targetPos);
    }
}
