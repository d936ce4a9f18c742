namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>Destroys the mesh beside it together with its object. Shared meshes have other owners.</summary>
public sealed class WmOwnMesh : Component
{
    protected override void OnDestroyed() => Life.Destroy(Get<MeshFilter>()?.SharedMesh);
}
