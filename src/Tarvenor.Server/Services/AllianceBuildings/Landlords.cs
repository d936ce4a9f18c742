using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Finds the players who have to fear for a building of their alliance.
sealed class Landlords(AllianceBuildingBook buildings, AllianceBook alliances, AllianceNews news, Sessions sessions)
{
    /// The players whose alliance holds the target of the march.
    public IReadOnlyList<long> Of(MarchRow march) => buildings.Find(march.TargetId) is { } building ? Of(building) : [];

    /// True if one of them is in the game.
    public bool AreOnline(MapThingRow building) => Of(building).Any(player => sessions.ConnectionOf(player) != null);

    /// The type of the building to which the march goes; none for all other targets.
    public Shr.AllianceBuildingType BuildingOf(MarchRow march) => march.TargetType == Shr.TargetType.TargetType_ALLIANCE_BUILDING
        ? buildings.Find(march.TargetId)?.Building ?? 0 : 0;

    List<long> Of(MapThingRow building) => alliances.Find(building.Site!.HolderId) is { } holder ? news.PlayersOf(holder) : [];
}
