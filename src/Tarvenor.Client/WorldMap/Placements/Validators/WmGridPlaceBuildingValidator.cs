using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Placements;

/// <summary>A building needs bare ground: no water, no woods, and nothing else that stands there. Tiles that are not loaded do not count.</summary>
public sealed class WmGridPlaceBuildingValidator : WmTileValidator
{
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public IWmSelectionDataProvider WmSelectionDataProvider { get; set; }

    protected override bool IsAllowed(AllianceBuildingCategory category, int x, int y)
    {
        if (SectorManagerModel.GetSector(x, y) is not { IsLoaded: true } sector) return true;
        SectorManagerModel.GetLocalCoordsByGlobalCoords(x, y, out ushort localX, out ushort localY);
        return !sector.IsBlocked(localX, localY) && !WmSelectionDataProvider.HasEntity(x, y);
    }
}
