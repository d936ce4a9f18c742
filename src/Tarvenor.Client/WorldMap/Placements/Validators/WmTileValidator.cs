/*
 * Walks the footprint row by row and asks the derived rule about each tile until one is refused.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Base class of the rules that judge each tile by itself.</summary>
public abstract class WmTileValidator : IPlaceBuildingValidator
{
    public bool Validate(AllianceBuildingCategory buildingCategory, WmRect buildingPosition)
    {
        // The last tile is included, because a building 3 tiles deep arrives with a height of 2.
        for (int y = buildingPosition.Y; y <= buildingPosition.Y2; y++)
            for (int x = buildingPosition.X; x <= buildingPosition.X2; x++)
                if (!IsAllowed(buildingCategory, x, y)) return false;
        return true;
    }

    protected abstract bool IsAllowed(AllianceBuildingCategory category, int x, int y);
}
