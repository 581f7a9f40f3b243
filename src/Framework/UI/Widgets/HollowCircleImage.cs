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

    protected override void OnEnable() => PlaceHole();

    private void PlaceHole()
    {
        if (Node == null!) return;
        HoleMiddle = Node.ToWorldPoint(middle);
        HoleSize = new(radius * 2);
    }
}
