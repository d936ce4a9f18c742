namespace Tarvenor.Engine;

/// Sets the mesh for the renderer on the same object.
public sealed class MeshFilter : Component
{
    [field: Authored] public Mesh? SharedMesh { get; set; }
}
