/*
 * Takes buildings off the map and winds up what is tied to them. Demolish and Destroy both go
 * through Remove and then send the reports, for which they need its list of fallen buildings and
 * the row they still hold. Remove itself sends no report about the building, so a caller that uses
 * it directly leaves the members without one.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Removes buildings from the map. An alliance loses its resource buildings together with its citadel, because they are in its territory.</summary>
sealed class BuildingRemoval(
    World world, MapBook map, AllianceBuildingBook buildings, BuildingArmies armies, BuildingExits exits, BuildingNews news, BuildingReports reports,
    BotSettlers settlers)
{
    /// <summary>Called when the owning alliance demolishes the building.</summary>
    public void Demolish(MapThingRow building, long demolisher, PushQueue push)
    {
        var summary = AllianceBuildingBook.IsCitadel(building)
            ? ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL : ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND;
        var fallen = Remove(building, push);
        reports.Add(building, building.Site!.AllianceId, _ => summary, push, demolisher, fallen);
    }

    /// <summary>Called when invaders have destroyed the building.</summary>
    public void Destroy(MapThingRow building, PushQueue push)
    {
        var site = building.Site!;
        bool isCitadel = AllianceBuildingBook.IsCitadel(building);
        // Done before Remove, while the alliance's other buildings can still be listed. A falling
        // citadel takes them along, so each of them is included.
        foreach (var lost in isCitadel ? buildings.Of(site.AllianceId) : [building]) settlers.Mourn(lost);
        // Collected now, because Remove sends these armies home. An owner with several armies
        // counts once.
        HashSet<long> destroyers = [.. armies.Inside(building).Where(march => march.Errand == Shr.MarchType.MarchType_DESTRUCT).Select(march => march.Owner)];
        var fallen = Remove(building, push);
        // Only one destroyer is named as the culprit. If none is inside, the result is 0, which
        // the reports take as no culprit.
        reports.Add(building, site.AllianceId, _ => isCitadel ? ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL
            : ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND, push, destroyers.FirstOrDefault(), fallen);
        // Readers in the invading alliance get a different summary depending on whether they had a
        // destroying army inside.
        reports.Add(building, site.InvaderId, reader => (destroyers.Contains(reader), isCitadel) switch
        {
            (true, true) => ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_DESTROYER,
            (true, false) => ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_DESTROYER,
            (false, true) => ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_INVADER,
            (false, false) => ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_INVADER,
        }, push, destroyers.FirstOrDefault(), fallen);
    }

    /// <summary>Returns the types of the buildings that were removed together with this one.</summary>
    public List<Shr.AllianceBuildingType> Remove(MapThingRow building, PushQueue push)
    {
        // Citadels are left out of the dependents, so the recursion below ends after one level.
        List<MapThingRow> dependents = AllianceBuildingBook.IsCitadel(building)
            ? buildings.Of(building.Site!.AllianceId).FindAll(other => !AllianceBuildingBook.IsCitadel(other)) : [];
        foreach (var dependent in dependents) Remove(dependent, push);

        // The members are told while the building still exists, since the message is made from it.
        news.TellRemoval(building, push);
        foreach (var march in armies.Inside(building).ToArray())
            exits.SendHome(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_BUILDING_DEMOLISHED, push);
        world.Unplan(BuildingProgress.JOB, 0, BuildingProgress.TargetOf(building));
        map.Remove(building);
        // Comes after the removal, so that the alliance's power is summed without this building.
        news.RefreshBonuses(building);
        // Lists only the dependents, not the building itself; it is empty for anything but a
        // citadel.
        return [.. dependents.Select(dependent => dependent.Building)];
    }
}
