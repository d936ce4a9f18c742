namespace Tarvenor.Engine;

/// <summary>Sets the mesh for the renderer on the same object.</summary>
public sealed class MeshFilter : Component
{
    [field: Authored] public Mesh? SharedMesh { get; set; }
}
