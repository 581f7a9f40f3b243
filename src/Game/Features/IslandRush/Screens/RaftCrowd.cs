using System.Numerics;

namespace MainGame;

/// <summary>Finds places for the racers in three half rings behind the player, measured from the middle of their area.</summary>
internal sealed class RaftCrowd(Vector2 area, float avatarSize, Random luck)
{
    private const int Attempts = 50;
    private const float RingWidth = 30;

    private readonly List<Vector2> placed = [];

    /// <summary>Where the player stands.</summary>
    public static Vector2 Centre => new(0, -30);

    /// <summary>Inner rings are drawn over outer ones.</summary>
    public static int GetOrder(int index) => index % 10 - 10 * GetRing(index);

    public Vector2 Place(int index)
    {
        var ring = GetRing(index);
        var inner = 40 * ring + 60;
        // Faces may overlap, the more so the further back they are.
        var unit = 0.6f * avatarSize * (1 - 0.08f * ring) / 2;
        var place = FindRoom(inner, unit) ?? OnRing(inner + RingWidth + 10 * index);
        placed.Add(Vector2.Clamp(place, -0.45f * area, 0.45f * area));
        return placed[^1];
    }

    public float GetTilt() => Between(-8, 8);

    private static int GetRing(int index) => index % 3 + 1;

    private Vector2? FindRoom(float inner, float unit)
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var radius = inner + Between(0, RingWidth) * (luck.NextSingle() < 0.6f ? 0.3f : 1);
            var place = OnRing(radius);
            var room = unit * (radius <= area.X / 4 ? 2.2f : 1.5f);
            if (placed.TrueForAll(other => Vector2.Distance(place, other) >= room)) return place;
        }
        return null;
    }

    private Vector2 OnRing(float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Between(5, 175)));
        return Centre + radius * new Vector2(cos, sin);
    }

    private float Between(float least, float most) => float.Lerp(least, most, luck.NextSingle());
}
