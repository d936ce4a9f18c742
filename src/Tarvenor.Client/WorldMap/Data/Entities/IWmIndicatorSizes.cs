using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// Knows how large the selection indicator is drawn around entities whose size depends on their type.
public interface IWmIndicatorSizes
{
    float GetIndicatorSizeForAllianceBuildingType(AllianceBuildingType type);
}
