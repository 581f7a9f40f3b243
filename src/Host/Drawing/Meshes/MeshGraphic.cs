using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Triangles, plain or cut from a sprite. They are one quad over the node's rectangle unless a class below builds others or an
/// <see cref="IMeshModifier"/> on the node reshapes them.
/// </summary>
public class MeshGraphic : Graphic
{
    private static readonly SKPaint Paint = new();

    private Mesh mesh = new();
    private Sprite? sprite;
    private (int Version, Rect Rect, Color Tint) built;
    private SKVertices? drawn;
    private SKShader? texture;
    private SKRect covers;

    public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    /// <summary>The mesh as it is now; built when it is first asked for after a change.</summary>
    public Mesh Mesh
    {
        get
        {
            Refresh();
            return mesh;
        }
    }

    internal override SKRect Covers
    {
        get
        {
            Refresh();
            return covers;
        }
    }

    /// <summary>Has the mesh built anew before it is next drawn.</summary>
    public void MarkMeshChanged() => MarkChanged();

    /// <summary>Fills the empty mesh.</summary>
    protected virtual void BuildMesh(Mesh mesh)
    {
        var rect = Node.Rect;
        MeshVertex Corner(float x, float y) => new(rect.Min + rect.Size * new Vector2(x, y), Tint, new(x, y));
        mesh.AddQuad(Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0));
    }

    protected internal override void Draw(Painter painter)
    {
        Refresh();
        if (mesh.Indices.Count == 0) return;
        if (drawn == null) (drawn, texture) = (CreateVertices(), sprite?.CreateTexture());
        Paint.Shader = texture;
        Paint.Color = Color.White.Fade(painter.Alpha).ToSkia();
        painter.Canvas.DrawVertices(drawn, texture == null ? SKBlendMode.Dst : SKBlendMode.Modulate, Paint);
        Paint.Shader = null;
    }

    protected internal override void OnCopied(Component original) => (mesh, built, drawn, texture) = (new(), default, null, null);

    protected internal override void OnDestroy() => ForgetDrawn();

    private void Refresh()
    {
        var now = (Version, Node.Rect, Tint);
        if (built == now) return;
        built = now;
        ForgetDrawn();
        mesh.Clear();
        BuildMesh(mesh);
        foreach (var component in Node.Components)
            if (component is IMeshModifier modifier && component.Enabled) modifier.ModifyMesh(mesh);

        covers = SKRect.Create(Node.Width, Node.Height);
        foreach (var vertex in mesh.Vertices) covers = SKRect.Union(covers, SKRect.Create(ToPainterSpace(vertex), SKSize.Empty));
    }

    private SKVertices CreateVertices()
    {
        var corners = mesh.ToTriangleList();
        return SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [.. corners.Select(ToPainterSpace)],
            [.. corners.Select(corner => new SKPoint(corner.Uv.X, 1 - corner.Uv.Y))],
            [.. corners.Select(corner => corner.Color.ToSkia())]);
    }

    private SKPoint ToPainterSpace(MeshVertex vertex) => new(vertex.Position.X - built.Rect.Min.X, built.Rect.Max.Y - vertex.Position.Y);

    private void ForgetDrawn()
    {
        drawn?.Dispose();
        texture?.Dispose();
        (drawn, texture) = (null, null);
    }
}
