namespace Tarvenor.Engine;

/// Draws the mesh of the filter beside it.
public sealed class MeshRenderer : Renderer
{
    public override Bounds Bounds => Get<MeshFilter>()?.SharedMesh is { } mesh ? mesh.Bounds.Transformed(Transform.World) : new(Transform.Position, default);
}
