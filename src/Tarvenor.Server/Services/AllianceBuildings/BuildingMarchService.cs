/*
 * Shows the armies in and on their way to a building, and sends them home on request. Both recall
 * methods check the player's rights, have Held confirm that the player's alliance holds the
 * building, and pass the chosen marches to SendHome. That method lets BuildingExits turn each army
 * round, updates the building once and answers with a new list.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Lists and recalls the armies in a building for the alliance that holds it.</summary>
[GameService("alliance/building")]
sealed class BuildingMarchService(
    AllianceBuildingBook buildings, BuildingArmies armies, BuildingExits exits, BuildingProgress progress, MarchMessages messages, AllianceBook alliances,
    AllianceGate gate, BotGuards guards)
{
    /// <summary>Returns nothing to other alliances.</summary>
    [Method("list_marches")]
    Answer List(long player, Req.Placeable request)
    {
        var building = buildings.Get(request.id);
        bool isInside = alliances.MemberOf(player)?.AllianceId == building.Site!.HolderId;
        return isInside ? Marches(building) : new Resp.AllianceBuildingMarches { buildingId = building.Id };
    }

    /// <summary>Members can always recall their own armies.</summary>
    [Method("recall_marches")]
    Answer Recall(long player, Req.RecallAllianceBuildingMarches request, PushQueue push)
    {
        var building = Held(player, request.allianceBuildingId);
        var wanted = armies.All(building).Where(march => request.marchIds.Contains(march.Id)).ToArray();
        // If any wanted army is no longer there, the whole request is refused before one is sent
        // home. Repeated ids count once, so 7, 7 and 9 need two armies.
        if (wanted.Length < request.marchIds.Distinct().Count()) throw Refusal.UnknownId();
        // The alliance right is needed only if an army of somebody else is among them.
        if (wanted.Any(march => march.Owner != player)) gate.Own(player, AllianceAction.DismissAllianceBuildingMarches);
        return SendHome(building, wanted, push);
    }

    [Method("recall_all_marches")]
    Answer RecallAll(long player, Req.Placeable request, PushQueue push)
    {
        gate.Own(player, AllianceAction.DisbandAllAllianceBuildingMarches);
        var building = Held(player, request.id);
        // Copied into an array, because sending armies home changes the very marches that the
        // query filters.
        return SendHome(building, [.. armies.All(building)], push);
    }

    Resp.AllianceBuildingMarches SendHome(MapThingRow building, MarchRow[] marches, PushQueue push)
    {
        foreach (var march in marches)
            exits.SendHome(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_TROOPS_DISMISSED, push);
        // Without this, BotGuards.Man could replace the dismissed bots the next time it is called.
        if (marches.Any(march => alliances.IsBot(march.Owner))) guards.Lose(building);
        // BuildingExits leaves the recount to its caller. One is enough after all armies have been
        // sent.
        if (marches.Length > 0) progress.Recount(building, push);
        return Marches(building);
    }

    /// <summary>
    /// The holder decides, not the owner: while a building is invaded, the invaders can recall
    /// armies and its owners cannot.
    /// </summary>
    MapThingRow Held(long player, long id)
    {
        var building = buildings.Get(id);
        return gate.Own(player).Id == building.Site!.HolderId ? building : throw Refusal.NotAllowed();
    }

    Resp.AllianceBuildingMarches Marches(MapThingRow building) =>
        new() { buildingId = building.Id, marches = [.. armies.All(building).Select(messages.Extended)] };
}
