using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// What the overview of the whole world shows.
public static class StrategicMapModel
{
    /// A building of the player's alliance.
    public readonly record struct AllianceBuilding(IntVector2 Coordinates, AllianceBuildingType Type);
}
