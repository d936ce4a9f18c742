using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Decides whether an alliance building may stand somewhere.</summary>
public interface IPlaceBuildingValidator
{
    /// <param name="buildingPosition">From the first tile to the last one, so its size is one less than the building's.</param>
    bool Validate(AllianceBuildingCategory buildingCategory, WmRect buildingPosition);
}
