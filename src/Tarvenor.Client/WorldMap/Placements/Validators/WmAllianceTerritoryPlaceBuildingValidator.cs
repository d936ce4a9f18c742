using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Placements;

/// <summary>A building must not reach into the territory of another alliance. One that yields resources must stand in that of its own.</summary>
public sealed class WmAllianceTerritoryPlaceBuildingValidator : WmTileValidator
{
    /// <summary>The owner of territory that belongs to no alliance.</summary>
    const int NOBODY = -1;

    [Inject] public WmAllianceRegionsModel AllianceRegionsModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    protected override bool IsAllowed(AllianceBuildingCategory category, int x, int y)
    {
        int? owner = AllianceRegionsModel.GetRegionAtCoordinate(x, y)?.m_objectWithRegion.OwnerId;
        if (owner == PlayerDataProvider.GetAllianceId()) return true;
        return category != AllianceBuildingCategory.Resources && owner is null or NOBODY;
    }
}
