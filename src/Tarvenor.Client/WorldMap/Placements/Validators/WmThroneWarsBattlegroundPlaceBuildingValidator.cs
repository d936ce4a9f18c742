/*
 * Refuses a tile if the region model finds a battleground there; the base class walks the
 * footprint.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Placements;

/// <summary>The battlegrounds of the throne wars stay free of buildings.</summary>
public sealed class WmThroneWarsBattlegroundPlaceBuildingValidator : WmTileValidator
{
    [Inject] public WmThroneWarsLocationRegionsModel ThroneWarsLocationRegionsModel { get; set; }

    /// <summary>
    /// The negated pattern also matches null, so a tile without a region is allowed.
    /// </summary>
    protected override bool IsAllowed(AllianceBuildingCategory category, int x, int y) =>
        ThroneWarsLocationRegionsModel.GetRegionAtCoordinate(x, y) is not { m_regionType: RegionType.ThroneWarsBattleground };
}
