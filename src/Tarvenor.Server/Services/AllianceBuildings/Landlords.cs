using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Thrones;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Finds the players who have to fear for a building of their alliance, or for the throne.
sealed class Landlords(AllianceBuildingBook buildings, ThroneWar war, AllianceBook alliances, AllianceNews news, Sessions sessions)
{
    /// The players whose alliance holds the place that the march is about to attack. Nobody for all other marches.
    public List<long> ThreatenedBy(MarchRow march) => IsAgainstAlliance(march) ? Of(HolderOf(march)) : [];

    /// True for marches against a place that a whole alliance holds. Supporters of a rally go to an ally's city first.
    public static bool IsAgainstAlliance(MarchRow march) => march is { IsHostile: true, Type: not Shr.MarchType.MarchType_RALLY_SUPPORT }
        && march.TargetType is TargetType_ALLIANCE_BUILDING or TargetType_THRONE_WARS_LOCATION;

    /// True if one of the alliance's players is in the game.
    public bool AreOnline(int alliance) => Of(alliance).Exists(player => sessions.ConnectionOf(player) != null);

    /// The type of the building that the march attacks; none for all other targets.
    public Shr.AllianceBuildingType BuildingOf(MarchRow march) => IsAgainstAlliance(march) ? buildings.Find(march.TargetId)?.Building ?? 0 : 0;

    int HolderOf(MarchRow march) =>
        march.TargetType == TargetType_THRONE_WARS_LOCATION ? war.State.HolderId : buildings.Find(march.TargetId)?.Site!.HolderId ?? 0;

    List<long> Of(int alliance) => alliances.Find(alliance) is { } holder ? news.PlayersOf(holder) : [];
}
