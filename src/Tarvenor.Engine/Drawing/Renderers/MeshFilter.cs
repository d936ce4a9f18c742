namespace Tarvenor.Engine;

/// Says which mesh the renderer beside it draws.
public sealed class MeshFilter : Component
{
    [field: Authored] public Mesh? SharedMesh { get; set; }
}
