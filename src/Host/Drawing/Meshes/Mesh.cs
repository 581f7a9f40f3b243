namespace Cardwise.Host;

/// <summary>Flat triangles that share their corners.</summary>
public sealed class Mesh
{
    private readonly List<MeshVertex> vertices = [];
    private readonly List<int> indices = [];

    public IReadOnlyList<MeshVertex> Vertices => vertices;

    /// <summary>Three places in <see cref="Vertices"/> for each triangle.</summary>
    public IReadOnlyList<int> Indices => indices;

    public void Clear()
    {
        vertices.Clear();
        indices.Clear();
    }

    public void AddVertex(MeshVertex vertex) => vertices.Add(vertex);

    public void AddTriangle(int first, int second, int third) => indices.AddRange([first, second, third]);

    /// <summary>Four new corners, in their order around the quad.</summary>
    public void AddQuad(MeshVertex first, MeshVertex second, MeshVertex third, MeshVertex fourth)
    {
        var start = vertices.Count;
        vertices.AddRange([first, second, third, fourth]);
        AddTriangle(start, start + 1, start + 2);
        AddTriangle(start + 2, start + 3, start);
    }

    /// <summary>The corners of one triangle after the other; shared ones come as often as they are used.</summary>
    public List<MeshVertex> ToTriangleList() => indices.ConvertAll(index => vertices[index]);
}
