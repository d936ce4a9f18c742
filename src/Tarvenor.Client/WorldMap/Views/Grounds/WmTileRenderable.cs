/*
 * Shows one tile of the map with meshes and materials taken from a WmGfxTiles catalogue.
 * Initialize reads the tile's type, lake and height from the grid and stores the catalogue, lake
 * property, lake type and meshes. The overrides for material and mesh rotation read that state, so
 * Initialize must come before them, also each time the object returns from the pool. Shore and
 * lake meshes are known only by their place at the end of m_meshes.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Views.WmTileData;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws one terrain tile, turned so that it rises in the right direction.
/// The tile's lake property says which of its meshes are shore and lake.</summary>
public sealed class WmTileRenderable() : WmRenderable(EntityFlags.Tile)
{
    /// <summary>Closes hairline gaps between neighbours.</summary>
    static readonly Vector3 s_scale = new(1.0001f, 1, 1.0001f);

    WmGfxTiles m_catalogue = null!;
    WmLakeProperty m_lakeProperty;
    WmLakeType m_lakeType;

    public void Initialize(WmGfxTiles catalogue, in WmTilePlace place)
    {
        var grid = place.GridData;
        m_catalogue = catalogue;
        m_lakeType = grid.GetLakeType(place.X, place.Y);
        var type = grid.GetTileType(place.X, place.Y);
        // Only flat ground changes its type for a lake; slopes keep theirs, and the lake type
        // passed to GetTile tells them apart.
        if (type == WmTileType.Ground && m_lakeType != WmLakeType.None) type = WmTileType.GroundWithLake;
        var tile = catalogue.GetTile(type, place.Region, GetHeight(place), m_lakeType)!;

        m_lakeProperty = tile.LakeProperty;
        // The variation follows from noise at the tile's coordinates: 0.7 with 4 variations gives
        // 2. The cap keeps a noise value of 1 from reaching past the last one.
        m_meshes = tile.GetMeshes(GetVariationType(place, tile.VariationCount));
        Vector3 from = tile.DefaultDirection, to = WmRotation.GetRotation(grid.GetTileRotation(place.X, place.Y));
        // Both angles are measured from +z towards +x, so their difference turns one direction
        // into the other. From +x (90°) to +z (0°) the turn is -90°.
        m_rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(to.X, to.Z) - MathF.Atan2(from.X, from.Z));
        UpdatePosition(place);
    }

    public override void Release(IPoolMgr poolMgr)
    {
        // The base goes first, because once pushed this object can be handed out again.
        base.Release(poolMgr);
        poolMgr.TileRenderables.ReleaseRenderable(this);
    }

    protected override byte GetHeight(in WmTilePlace place) => place.GridData.GetTileHeight(place.X, place.Y);
    protected override Vector3 GetScale() => s_scale;
    protected override bool ApplyRotationToMesh(int meshIndex) => !IsLakePlanMeshIndex(meshIndex);

    /// <summary>The shadow map does not know how the terrain shader moves the ground, so the shadows of cliffs are painted instead.</summary>
    protected override void ApplyMaterial(WmPooledGameObject pooled, int meshIndex, WmMaterialState? materialState)
    {
        base.ApplyMaterial(pooled, meshIndex, materialState);
        pooled.gameObj.Layer = RenderingLayers.TERRAIN;
        pooled.meshRenderer.CastShadows = false;
    }

    protected override Material GetMaterial(int meshIndex, WmMaterialState? materialState)
    {
        // Returns before materialState is looked at, so a state never alters the lake's material.
        if (IsLakePlanMeshIndex(meshIndex)) return m_catalogue.GetLakeMaterial(m_lakeType);
        var shared = IsSeashorePlanMeshIndex(meshIndex) ? m_catalogue.GetShoreMaterial(m_lakeType) : base.GetMaterial(meshIndex, materialState);
        return materialState?.GetMaterial(shared) ?? shared;
    }

    /// <summary>A tile looks the same each time it is drawn.</summary>
    static int GetVariationType(in WmTilePlace place, int variationCount) => Math.Min((int)(Noise.Of(place.X, place.Y) * variationCount), variationCount - 1);

    bool IsLakePlanMeshIndex(int meshIndex) => m_lakeProperty switch
    {
        WmLakeProperty.LakeOnly => true,
        WmLakeProperty.TilesAndLake or WmLakeProperty.TilesWithLakeAndSeashore => meshIndex == m_meshes.Length - 1,
        _ => false,
    };

    /// <summary>
    /// With 5 meshes and both planes present, the shore is index 3 and the lake index 4.
    /// </summary>
    bool IsSeashorePlanMeshIndex(int meshIndex) => m_lakeProperty switch
    {
        WmLakeProperty.TilesAndSeashore => meshIndex == m_meshes.Length - 1,
        WmLakeProperty.TilesWithLakeAndSeashore => meshIndex == m_meshes.Length - 2,
        _ => false,
    };
}
