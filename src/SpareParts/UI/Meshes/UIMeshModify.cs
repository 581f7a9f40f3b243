using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Pins the corners of a picture to four points.</summary>
public sealed class UIMeshModify : MeshModifier
{
    /// <summary>Clockwise from the lower left corner; fewer than four change nothing.</summary>
    public IReadOnlyList<Vector2> BindPos { get; set => Change(ref field, value); } = [];

    protected override void Reshape(Mesh mesh, MeshVertex lowerLeft, MeshVertex upperLeft, MeshVertex upperRight, MeshVertex lowerRight)
    {
        if (BindPos.Count < 4) return;
        mesh.Clear();
        mesh.AddQuad(Pin(lowerLeft, 0), Pin(upperLeft, 1), Pin(upperRight, 2), Pin(lowerRight, 3));
    }

    private MeshVertex Pin(MeshVertex corner, int point) => new(BindPos[point], Color.White, corner.Uv);
}
