namespace TesselUtility.Utility;

/// <summary>Covers its rectangle in the colour of its tint, but for a rounded hole over a target. The hole takes taps like the rest.</summary>
public sealed class GuideMaskImage : MeshGraphic
{
    private static readonly int[] Frame = [0, 1, 4, 1, 4, 5, 1, 5, 2, 2, 5, 6, 2, 6, 3, 6, 3, 7, 4, 7, 3, 0, 4, 3];
    private static readonly int[] Whole = [0, 1, 2, 2, 3, 0];

    private float radius = 10;
    private int triangleNum = 6;
    private bool showHollowOut = true;

    /// <summary>The corners' radius is the hole's width divided by this, and at most half that width.</summary>
    public float Radius { get => radius; set => Change(ref radius, Math.Max(0, value)); }

    /// <summary>Triangles in each corner.</summary>
    public int TriangleNum { get => triangleNum; set => Change(ref triangleNum, Math.Max(1, value)); }

    public bool ShowHollowOut { get => showHollowOut; set => Change(ref showHollowOut, value); }

    /// <summary>The hole follows its target; otherwise it stays where that was when it was set.</summary>
    public bool realtimeRefresh { get; set; }

    public Node? inner_trans { get; set; }

    public Node outer_trans => Node;

    public Vector2 inner_rt { get; private set; }

    public Vector2 inner_lb { get; private set; }

    public Vector2 outer_rt { get; private set; }

    public Vector2 outer_lb { get; private set; }

    public static Vector2[] GetTextureUVS(Vector2[] vhs, float tw, float th) =>
        Array.ConvertAll(vhs, point => new Vector2(tw == 0 ? 0 : point.X / tw, th == 0 ? 0 : point.Y / th) + new Vector2(0.5f));

    public static void AddVert(Vector2 pos0, float tw, float th, Mesh vh, MeshVertex vert) =>
        vh.AddVertex(vert with { Position = pos0, Uv = GetTextureUVS([pos0], tw, th)[0] });

    public void SetTargetRect(Node? target)
    {
        inner_trans = target;
        CalcBounds();
    }

    public void CalcBounds()
    {
        var corners = inner_trans == null ? [Vector2.Zero] : Array.ConvertAll(inner_trans.WorldCorners(), outer_trans.ToLocal);
        (inner_lb, inner_rt) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        (outer_lb, outer_rt) = (outer_trans.Rect.Min, outer_trans.Rect.Max);
        MarkMeshChanged();
    }

    protected override void OnCreate() => CalcBounds();

    protected override void OnFrame()
    {
        if (realtimeRefresh) CalcBounds();
    }

    protected override void BuildMesh(Mesh mesh)
    {
        var hole = CornersOf(inner_lb, inner_rt);
        foreach (var corner in CornersOf(outer_lb, outer_rt).Concat(hole)) mesh.AddVertex(new(corner, Tint));
        foreach (var triangle in (ShowHollowOut ? Frame : Whole).Chunk(3)) mesh.AddTriangle(triangle[0], triangle[1], triangle[2]);
        if (!ShowHollowOut) return;

        var r = (inner_rt.X - inner_lb.X) / Math.Max(Radius, 2);
        RoundCorner(mesh, hole[0], new(r, r), MathF.PI);
        RoundCorner(mesh, hole[1], new(r, -r), MathF.PI / 2);
        RoundCorner(mesh, hole[2], new(-r, -r), 0);
        RoundCorner(mesh, hole[3], new(-r, r), 3 * MathF.PI / 2);
    }

    private static Vector2[] CornersOf(Vector2 min, Vector2 max) => [min, new(min.X, max.Y), max, new(max.X, min.Y)];

    /// <summary>A fan from the sharp corner to a quarter circle, which begins at the angle and runs against the clock.</summary>
    private void RoundCorner(Mesh mesh, Vector2 corner, Vector2 toCentre, float angle)
    {
        var (size, tip) = (inner_rt - inner_lb, mesh.Vertices.Count);
        void Add(Vector2 point) => AddVert(point, size.X, size.Y, mesh, new(default, Tint));

        Add(corner);
        for (var i = 0; i <= TriangleNum; i++, angle += MathF.PI / 2 / TriangleNum)
        {
            Add(corner + toCentre + Math.Abs(toCentre.X) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            if (i > 0) mesh.AddTriangle(tip, tip + i, tip + i + 1);
        }
    }
}
