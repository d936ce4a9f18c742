using Tarvenor.Rules;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Thrones;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Finds the players whose alliance building or throne is under attack.</summary>
sealed class Landlords(AllianceBuildingBook buildings, ThroneWar war, AllianceBook alliances, AllianceNews news, Sessions sessions)
{
    /// <summary>Returns the players of the alliance that holds the march's target. Empty for marches that do not attack such a place.</summary>
    public List<long> ThreatenedBy(MarchRow march) => IsAgainstAlliance(march) ? Of(HolderOf(march)) : [];

    /// <summary>True for marches against a place that an alliance holds.
    /// Marches that join a rally do not count, because they go to an ally's city first.</summary>
    public static bool IsAgainstAlliance(MarchRow march) => WarMarches.Contains(march.Type, march.TargetType)
        && march.Type != Shr.MarchType.MarchType_RALLY_SUPPORT && march.TargetType is TargetType_ALLIANCE_BUILDING or TargetType_THRONE_WARS_LOCATION;

    /// <summary>True if one of the alliance's players is online.</summary>
    public bool AreOnline(int alliance) => Of(alliance).Exists(player => sessions.ConnectionOf(player) != null);

    /// <summary>Returns the type of the building that the march attacks, or none for other targets.</summary>
    public Shr.AllianceBuildingType BuildingOf(MarchRow march) => IsAgainstAlliance(march) ? buildings.Find(march.TargetId)?.Building ?? 0 : 0;

    int HolderOf(MarchRow march) =>
        march.TargetType == TargetType_THRONE_WARS_LOCATION ? war.State.HolderId : buildings.Find(march.TargetId)?.Site!.HolderId ?? 0;

    List<long> Of(int alliance) => alliances.Find(alliance) is { } holder ? news.PlayersOf(holder) : [];
}
