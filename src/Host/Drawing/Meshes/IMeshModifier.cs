namespace Cardwise.Host;

/// <summary>A component that reshapes the mesh of the <see cref="MeshGraphic"/> on its node whenever that is built.</summary>
public interface IMeshModifier
{
    void ModifyMesh(Mesh mesh);
}
