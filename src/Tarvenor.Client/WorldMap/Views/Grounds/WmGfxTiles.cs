/*
 * Prepares the mesh lists of terrain tiles for the combinations of region, lake, shape and height,
 * and finds them again by a packed number. The constructor fills the dictionary through Ground and
 * AddLevel. GetTile reduces a tile's type, region, level and lake to the same four parts and looks
 * them up. Both sides use GetTileIndex, so its packing can change in one place. Materials that
 * depend on the kind of lake are asked for separately.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Views.WmTileData;
using static Tarvenor.WorldMap.Views.WmTileGfxModel;

namespace Tarvenor.WorldMap.Views;

/// <summary>The catalogue of terrain tiles. It is built whole, so that drawing a tile is one lookup.</summary>
public sealed class WmGfxTiles
{
    enum WmHeightLevel { Plain, Big, Small }
    /// <summary>
    /// These four values fill the two bits that GetTileIndex leaves for them; a fifth would run
    /// into the bits of the tile type.
    /// </summary>
    enum WmInternalLakeType { None, Seaground, Transparent, Opaque }

    static readonly Vector3 s_cornerDirection = new(1, 0, 1);

    readonly Dictionary<int, WmTileData> m_tiles = [];
    readonly WmTileGfxModel m_model;

    public WmGfxTiles(WmTileGfxModel model)
    {
        m_model = model;
        for (var region = WmRegionType.Desert; region < WmRegionType.Count; region++)
            foreach (var lake in Enum.GetValues<WmInternalLakeType>())
            {
                m_tiles[GetTileIndex(WmHeightLevel.Plain, lake, WmTileType.Ground, region)] = Ground(region, lake);
                AddLevel(WmHeightLevel.Big, lake, region, model.m_regions[(int)region].m_largeCliff, model.m_fullLevelLakeBatch);
                AddLevel(WmHeightLevel.Small, lake, region, model.m_regions[(int)region].m_smallCliff, model.m_halfLevelLakeBatch);
            }
    }

    /// <param name="level">The lowest of the tile's corners.</param>
    public WmTileData? GetTile(WmTileType type, WmRegionType region, int level, WmLakeType lakeType)
    {
        // The lowest level, 0, takes the big slopes and higher levels the small ones. Flat ground
        // is stored once, as Plain.
        var height = type == WmTileType.Ground ? WmHeightLevel.Plain : level < 1 ? WmHeightLevel.Big : WmHeightLevel.Small;
        // The order of the tests matters. An opaque lake stays opaque at level 0, while a
        // transparent one there counts as Seaground and is Transparent only from level 1 on.
        var lake = lakeType != WmLakeType.None && !IsLakeTransparent(lakeType) ? WmInternalLakeType.Opaque
            : level == 0 ? WmInternalLakeType.Seaground
            : lakeType == WmLakeType.None ? WmInternalLakeType.None
            : WmInternalLakeType.Transparent;
        // Null for a combination that the constructor did not store.
        return m_tiles.GetValueOrDefault(GetTileIndex(height, lake, type, region));
    }

    public bool IsLakeTransparent(WmLakeType lakeType) => m_model.m_lakeBlueprints[(int)lakeType].m_isTransparent;
    public Material GetGroundMaterial(WmRegionType region) => m_model.m_regions[(int)region].m_groundSplatMapMaterial;

    /// <summary>A tile that is marked as lake without saying of what shows water.</summary>
    public Material GetLakeMaterial(WmLakeType lakeType) =>
        m_model.m_lakeBlueprints[(int)(lakeType == WmLakeType.None ? WmLakeType.Water : lakeType)].m_lakeMaterial;

    public Material GetShoreMaterial(WmLakeType lakeType) =>
        lakeType == WmLakeType.None ? m_model.m_defaultSeaShoreMaterial : m_model.m_lakeBlueprints[(int)lakeType].m_shoreMaterial;

    /// <summary>
    /// Two bits for the height, two for the lake, three for the type, and the region above them.
    /// Small (2) with Opaque (3), a type numbered 3 and a region numbered 1 gives 2 + 12 + 48 + 128
    /// = 190. A type above 7 would collide with the region.
    /// </summary>
    static int GetTileIndex(WmHeightLevel height, WmInternalLakeType lake, WmTileType type, WmRegionType region) =>
        (int)height | (int)lake << 2 | (int)type << 4 | (int)region << 7;

    WmTileData Ground(WmRegionType region, WmInternalLakeType lake)
    {
        // Each batch becomes one variation of the tile, so Seaground has a single one.
        var batches = lake == WmInternalLakeType.Seaground ? [m_model.m_defaultSeaGroundBatch] : m_model.m_regions[(int)region].m_groundBatches;
        return new(WmTileType.Ground, Vector3.UnitX, WmLakeProperty.TilesOnly, [.. batches.Select(batch => batch.Entries)]);
    }

    void AddLevel(WmHeightLevel height, WmInternalLakeType lake, WmRegionType region, SBlueprintTileSet cliffs, BatchContainerWrapper lakePlane)
    {
        // Only a transparent lake needs the ground below it, and it gets the region's first
        // variation. Otherwise the tile is the water plane alone.
        bool showsBed = lake == WmInternalLakeType.Transparent;
        Entry[] bed = showsBed ? m_model.m_regions[(int)region].m_groundBatches[0].Entries : [];
        m_tiles[GetTileIndex(height, lake, WmTileType.GroundWithLake, region)] =
            new(WmTileType.GroundWithLake, Vector3.UnitX, showsBed ? WmLakeProperty.TilesAndLake : WmLakeProperty.LakeOnly, [[.. bed, .. lakePlane.Entries]]);

        bool hasShore = lake != WmInternalLakeType.None, hasLake = lake is WmInternalLakeType.Transparent or WmInternalLakeType.Opaque;
        foreach (var type in WmGroundAssets.Slopes)
            m_tiles[GetTileIndex(height, lake, type, region)] =
                new(type, type == WmTileType.Edge ? Vector3.UnitX : s_cornerDirection,
                    LakePropertyOf(hasShore, hasLake), [.. cliffs.Of(type).Select(MeshesOf)]);

        // Transparent and Opaque give cliff, shore and water plane; Seaground gives cliff and
        // shore; None gives the bare cliff. The lake shore replaces the sea shore only if it has
        // meshes.
        Entry[] MeshesOf(STileTemplateCliff cliff)
        {
            var shore = hasLake && cliff.m_batchAlternativeLakeShore.Entries.Length > 0 ? cliff.m_batchAlternativeLakeShore : cliff.m_batchSeaShore;
            return [.. cliff.m_batchCliff.Entries, .. hasShore ? shore.Entries : [], .. hasLake ? lakePlane.Entries : []];
        }
    }
}
