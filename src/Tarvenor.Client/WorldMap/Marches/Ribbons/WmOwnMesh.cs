namespace Tarvenor.WorldMap.Marches.Ribbons;

/// Destroys the mesh beside it together with its object. Shared meshes have other owners.
public sealed class WmOwnMesh : Component
{
    protected override void OnDestroyed() => Life.Destroy(Get<MeshFilter>()?.SharedMesh);
}
