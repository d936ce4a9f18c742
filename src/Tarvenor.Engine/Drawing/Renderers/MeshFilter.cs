namespace Tarvenor.Engine;

/// Says which mesh the renderer beside it draws.
public sealed class MeshFilter : Component
{
    [Authored] Mesh? _sharedMesh;

    public Mesh? SharedMesh { get => _sharedMesh; set => _sharedMesh = value; }
}
