using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Folds the right half of a picture towards its middle, like the page of a book.</summary>
public sealed class MeshFlipAnim : MeshModifier
{
    /// <summary>1 lies flat, 0 stands on the fold.</summary>
    public float endRate { get; set => Change(ref field, value); } = 1;

    protected override void Reshape(Mesh mesh, MeshVertex lowerLeft, MeshVertex upperLeft, MeshVertex upperRight, MeshVertex lowerRight)
    {
        var (foot, head) = (Halfway(lowerLeft, lowerRight), Halfway(upperLeft, upperRight));
        mesh.Clear();
        mesh.AddQuad(lowerLeft, upperLeft, head, foot);
        mesh.AddQuad(foot, head, Fold(head, upperRight), Fold(foot, lowerRight));
    }

    private static MeshVertex Halfway(MeshVertex left, MeshVertex right) => new((left.Position + right.Position) / 2, Color.White, (left.Uv + right.Uv) / 2);

    private MeshVertex Fold(MeshVertex middle, MeshVertex corner) => corner with { Position = Vector2.Lerp(middle.Position, corner.Position, endRate) };
}
