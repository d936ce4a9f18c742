using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>The meshes and materials from which the catalogue of terrain tiles is put together.</summary>
/// <param name="m_lakeBlueprints">By WmLakeType.</param>
/// <param name="m_regions">By WmRegionType.</param>
public sealed record WmTileGfxModel(
    Material m_defaultSeaShoreMaterial,
    BatchContainerWrapper m_defaultSeaGroundBatch,
    BatchContainerWrapper m_halfLevelLakeBatch,
    BatchContainerWrapper m_fullLevelLakeBatch,
    WmTileGfxModel.SLakeBlueprint[] m_lakeBlueprints,
    WmTileGfxModel.SRegionBlueprint[] m_regions)
{
    public sealed record SLakeBlueprint(Material m_shoreMaterial, Material m_lakeMaterial, bool m_isTransparent);

    /// <param name="m_groundBatches">One for each variation of flat ground.</param>
    /// <param name="m_largeCliff">From the river up to the land.</param>
    /// <param name="m_smallCliff">From the land up to a plateau.</param>
    public sealed record SRegionBlueprint(
        Material m_groundSplatMapMaterial, BatchContainerWrapper[] m_groundBatches, SBlueprintTileSet m_largeCliff, SBlueprintTileSet m_smallCliff);

    /// <summary>The variations of the three slopes. Corners rise towards +x and +z, edges towards +x.</summary>
    public sealed record SBlueprintTileSet(STileTemplateCliff[] m_corner, STileTemplateCliff[] m_negativeCorner, STileTemplateCliff[] m_edge)
    {
        public STileTemplateCliff[] Of(WmTileType type) => type switch
        {
            WmTileType.Corner => m_corner,
            WmTileType.NegativeCorner => m_negativeCorner,
            _ => m_edge,
        };
    }

    /// <param name="m_batchAlternativeLakeShore">Takes the place of the seashore beside a lake, unless it is empty.</param>
    public sealed record STileTemplateCliff(
        BatchContainerWrapper m_batchCliff, BatchContainerWrapper m_batchSeaShore, BatchContainerWrapper m_batchAlternativeLakeShore = default);
}
