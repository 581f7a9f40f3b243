using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The dim sheet of lessons. Its round hole lies over what is to be tapped, and lets the taps through.</summary>
public sealed class HollowCircleImage : DimWithHole
{
    private Vector2 middle;
    private float radius = 30;

    /// <summary>The hole's middle, seen from the node.</summary>
    public Vector2 center
    {
        get => middle;
        set
        {
            middle = value;
            PlaceHole();
        }
    }

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            PlaceHole();
        }
    }

    /// <summary>The hole's middle as a share of the node's size.</summary>
    public Vector2 UVCenter => GetUV(middle);

    /// <summary>The place on the hole's edge at an angle in degrees, from the right against the clock.</summary>
    public Vector2 GetEdgePoint(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return middle + radius * new Vector2(cos, sin);
    }

    /// <summary>A place counted from the lower left corner, seen from the node's middle.</summary>
    public Vector2 GetVertPos(Vector2 pos) => pos - Node.Size / 2;

    public Vector2 GetUV(Vector2 pos) => pos / Node.Size;

    protected override void OnEnable() => PlaceHole();

    private void PlaceHole()
    {
        if (Node == null!) return;
        HoleMiddle = Node.ToWorldPoint(middle);
        HoleSize = new(radius * 2);
    }
}
