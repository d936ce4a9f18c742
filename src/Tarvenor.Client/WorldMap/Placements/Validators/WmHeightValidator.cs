/*
 * Compares the level of each tile in the footprint with the first level found, and refuses at the
 * first difference.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>A building stands on one level. Tiles that are not loaded do not count.</summary>
public sealed class WmHeightValidator : IPlaceBuildingValidator
{
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }

    public bool Validate(AllianceBuildingCategory buildingCategory, WmRect buildingPosition)
    {
        // Null until a tile reports its level, which then becomes the common one. Levels 1, 1, 2
        // fail at the third tile.
        int? common = null;
        for (int y = buildingPosition.Y; y <= buildingPosition.Y2; y++)
            for (int x = buildingPosition.X; x <= buildingPosition.X2; x++)
                if (WmCameraUtils.GetTileHeight(SectorManagerModel, x, y, WmGridPointType.LowerLeft, out byte level, out _) && level != (common ??= level))
                    return false;
        return true;
    }
}
