using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Where the player's alliance is, on the overview of the whole world.</summary>
public interface IStrategicMapDataProvider
{
    IReadOnlyList<AllianceMemberData> AllianceMembers { get; }
    IReadOnlyList<StrategicMapModel.AllianceBuilding> AllianceBuildings { get; }
}
