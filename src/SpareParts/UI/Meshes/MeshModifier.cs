/*
 * Hands a mesh to the derived class's Reshape and asks the graphic for a new mesh when a setting
 * or the enabled state changes.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Reshapes the quad of the <see cref="MeshGraphic"/> beside it.</summary>
public abstract class MeshModifier : Component, IMeshModifier
{
    public void ModifyMesh(Mesh mesh)
    {
        // Any vertex count but four leaves the mesh untouched.
        if (mesh.Vertices is [var lowerLeft, var upperLeft, var upperRight, var lowerRight]) Reshape(mesh, lowerLeft, upperLeft, upperRight, lowerRight);
    }

    protected abstract void Reshape(Mesh mesh, MeshVertex lowerLeft, MeshVertex upperLeft, MeshVertex upperRight, MeshVertex lowerRight);

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        // Before or after the component's life only the value is stored.
        if (IsAlive) MarkMeshChanged();
    }

    protected override void OnEnable() => MarkMeshChanged();

    protected override void OnDisable() => MarkMeshChanged();

    private void MarkMeshChanged() => Get<MeshGraphic>()?.MarkMeshChanged();
}
