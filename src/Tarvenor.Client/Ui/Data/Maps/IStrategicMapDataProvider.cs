using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Where the player's alliance is, on the overview of the whole world.
public interface IStrategicMapDataProvider
{
    IReadOnlyList<AllianceMemberData> AllianceMembers { get; }
    IReadOnlyList<StrategicMapModel.AllianceBuilding> AllianceBuildings { get; }
}
