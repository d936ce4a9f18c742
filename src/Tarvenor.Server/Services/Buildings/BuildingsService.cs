/*
 * Checks what a player asks for and leaves costs, queues and timing to BuildingSite. The checks
 * come before any change, so a refused request leaves the city as it was. Placement depends on the
 * area rules, which list the building types allowed in a range of slots, and mandatory buildings
 * can be upgraded but not created, demolished or moved. Answers usually carry the changed
 * building, while removals and moves are sent as pushes.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Helps;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingCategory;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>What a player may do with the buildings of the city.</summary>
[GameService("buildings")]
sealed class BuildingsService(World world, BuildingBook buildings, BuildingSite site, HelpDesk help, StaticDataBook definitions)
{
    [Method("create")]
    Answer Create(long player, Req.Building request, PushQueue push)
    {
        // The definition of level 1 serves both to reject unknown types and to supply the costs
        // and requirements of the construction.
        var first = definitions.Building(request.buildingType, 1) ?? throw Refusal.UnknownId();
        if (first.buildingCategory == BuildingCategory_MANDATORY || !MayStand(request.buildingType, request.slotId)) throw Refusal.WrongPlace();
        if (buildings.At(player, request.slotId) != null) throw Refusal.WrongState();
        int most = definitions.Rule(request.buildingType, buildings.PalaceLevel(player)).maxAmount;
        // Buildings still under construction have rows too, so they count towards the limit.
        if (buildings.Of(player).Count(b => b.Type == request.buildingType) >= most) throw Refusal.LimitReached();
        Require(player, first);
        // The row starts at level 0 and is added only when BuildingSite calls back after the
        // payment.
        return BuildingBook.Message(site.Raise(player, first, request, () => buildings.Add(player, request.slotId, request.buildingType, 0), push));
    }

    [Method("upgrade")]
    Answer Upgrade(long player, Req.Building request, PushQueue push)
    {
        var building = Idle(player, request.slotId);
        if (buildings.IsLocked(player, building.Type)) throw Refusal.RequirementMissing();
        // A missing definition for the next level means that the building is at its highest level.
        var next = definitions.Building(building.Type, building.Level + 1) ?? throw Refusal.LimitReached();
        Require(player, next);
        return BuildingBook.Message(site.Raise(player, next, request, () => world.Table<BuildingRow>().Edit(building), push));
    }

    [Method("destruct")]
    Answer Destruct(long player, Req.Building request)
    {
        var building = Idle(player, request.slotId);
        if (IsMandatory(building)) throw Refusal.NotAllowed();
        site.TearDown(player, building, request.queueId);
        return BuildingBook.Message(building);
    }

    /// <summary>Sent as a push, because clients add every building in a response, even a removed one.</summary>
    [Method("cancel")]
    Answer Cancel(long player, Req.Building request, PushQueue push)
    {
        var building = buildings.At(player, request.slotId) ?? throw Refusal.UnknownId();
        // Idle means that there is no task to cancel. Construction, upgrade and demolition can all
        // be cancelled.
        if (building.State == CityBuildingState_IDLE) throw Refusal.WrongState();
        site.Cancel(player, building);
        // A building at level 0 was removed by the cancellation, so the client is told to delete
        // it. At a higher level it stays and is returned as idle.
        if (building.Level > 0) return BuildingBook.Message(building);
        push.Delete(player, BuildingBook.Message(building));
        return Answer.Ack;
    }

    /// <summary>If another building is in the slot, the two are swapped.</summary>
    [Method("move")]
    Answer Move(long player, Req.Building request, PushQueue push)
    {
        var building = buildings.At(player, request.slotId) ?? throw Refusal.UnknownId();
        var other = buildings.At(player, request.newSlotId);
        // Both directions must be allowed: the building in the new slot and, if that slot is
        // occupied, the other building in the old one.
        bool isAllowed = !IsMandatory(building) && MayStand(building.Type, request.newSlotId)
            && (other == null || !IsMandatory(other) && MayStand(other.Type, request.slotId));
        if (!isAllowed) throw Refusal.WrongPlace();
        // The target slots come from the request and not from the rows, so changing the first row
        // does not affect where the second one goes.
        foreach (var (moved, slot) in new[] { (building, request.newSlotId), (other, request.slotId) })
        {
            if (moved == null) continue;
            world.Table<BuildingRow>().Edit(moved).Slot = slot;
            push.Save(player, BuildingBook.Message(moved));
            help.Move(moved, push);
        }
        return Answer.Ack;
    }

    [Method("request_assistance")]
    Answer RequestAssistance(long player, Req.Request request, PushQueue push)
    {
        // A request without a building is passed on as slot 0.
        help.AskForBuilding(player, request.building?.slotId ?? 0, push);
        return Answer.Ack;
    }

    BuildingRow Idle(long player, int slot)
    {
        var building = buildings.At(player, slot) ?? throw Refusal.UnknownId();
        return building.State == CityBuildingState_IDLE ? building : throw Refusal.WrongState();
    }

    /// <summary>
    /// Each requirement needs one building of that type at the level or above; levels of several
    /// buildings are not added up. An empty list passes.
    /// </summary>
    void Require(long player, Resp.BuildingData level)
    {
        if (level.requirement.Any(r => buildings.Highest(player, r.buildingType) < r.level)) throw Refusal.RequirementMissing();
    }

    bool IsMandatory(BuildingRow building) => definitions.Building(building.Type, 1)!.buildingCategory == BuildingCategory_MANDATORY;

    /// <summary>
    /// The start slot is included and the end slot is not: with 10 and 14, slot 13 is allowed and
    /// slot 14 is not.
    /// </summary>
    bool MayStand(Shr.BuildingType type, int slot) =>
        definitions.Data.cityAreaBuildRule.Any(a => slot >= a.startBuildingSlot && slot < a.endBuildSlot && a.buildingType.Contains(type));
}
