using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Cuts a picture into a grid, fine enough for a page that curls.</summary>
public sealed class TestMeshEffect : MeshModifier
{
    public int CountX { get; set => Change(ref field, value); } = 10;

    public int CountY { get; set => Change(ref field, value); } = 10;

    /// <summary>The height of the tip of the cone around which the page curls.</summary>
    public float Y { get; set; }

    /// <summary>The cone's angle in radians.</summary>
    public float theta { get; set; }

    /// <summary>Where a point of the flat page lies on the cone.</summary>
    public Vector3 CurlTurn(Vector2 p)
    {
        var distance = Vector2.Distance(p, new(0, Y));
        var (sin, cos) = MathF.SinCos(theta);
        if (distance == 0 || sin == 0) return new(p, 0);
        var radius = distance * sin;
        var turn = MathF.Asin(p.X / distance) / sin;
        var rise = radius * (1 - MathF.Cos(turn));
        return new(radius * MathF.Sin(turn), Y + distance - rise * sin, rise * cos);
    }

    protected override void Reshape(Mesh mesh, MeshVertex lowerLeft, MeshVertex upperLeft, MeshVertex upperRight, MeshVertex lowerRight)
    {
        mesh.Clear();
        for (var row = 0; row < CountY; row++)
            for (var column = 0; column < CountX; column++)
                mesh.AddQuad(At(column, row), At(column, row + 1), At(column + 1, row + 1), At(column + 1, row));

        MeshVertex At(int column, int row)
        {
            var share = new Vector2(column, row) / new Vector2(CountX, CountY);
            return new(lowerLeft.Position + (upperRight.Position - lowerLeft.Position) * share, Color.White, share);
        }
    }
}
