/*
 * Handles marches that gather from the stock of an active resource building. Aim lets each member
 * send one army, and Arrive fixes its load and speed, from which the end of the stay follows.
 * Leave recounts the building and has BuildingHarvest pay out what was gathered. Several armies
 * share one stock, so each arrival and departure goes through BuildingProgress.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Marches that gather in a resource building. All members can do so at once.</summary>
sealed class BuildingFarming(
    World world, AllianceBuildingBook buildings, BuildingArmies armies, BuildingWork work, BuildingProgress progress, BuildingHarvest harvest, ArmyRules army,
    AllianceBook alliances) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (MarchType_FARM, Shr.TargetType.TargetType_ALLIANCE_BUILDING);

    public MarchGoal Aim(long player, Req.March order)
    {
        var building = buildings.Find(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (!IsPossible(player, building) || armies.All(building).Any(march => march.Owner == player))
            throw Refusal.WrongState();
        return new(building.Id, building.Tile) { Name = buildings.ResourceOf(building), Level = building.Level };
    }

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var building = buildings.Get(march.TargetId);
        if (!IsPossible(march.Owner, building))
        {
            // The stock ran out while the army was travelling, so its owner gets a report saying
            // so. In all other cases the army turns back without one.
            if (building.Site!.State == AllianceBuildingState_REGENERATING)
                harvest.End(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_RESOURCES_DEPLETED, push);
            return null;
        }
        // Settle comes first because the stock changes while others gather. An army that can carry
        // 5000 gets a capacity of 3200 if 3200.7 are in stock, as the fraction is cut off.
        march.Capacity = Math.Min(army.Capacity(march), (long)progress.Settle(building).Stock);
        march.GatheringSpeed = work.GatheringSpeed(march, building);
        progress.Recount(building, push);
        // The stay lasts as long as filling the capacity takes, rounded up: 3200 at a speed of 2
        // takes 1600.
        return new(MarchType_OCCUPIER, world.Now + GameRound.Up(march.Capacity / march.GatheringSpeed));
    }

    public void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        if (buildings.Find(march.TargetId) is not { } building) return;
        // The recount has to come before the harvest, because End sets the march's speed and
        // capacity to 0 and quotes the building's stock in its report.
        progress.Recount(building, push, leaving: march);
        harvest.End(march, building, isRecalled ? ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_TROOPS_RECALLED
            : ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_LOOT_CAPACITY_REACHED, push);
    }

    /// <summary>
    /// Only the owner's members pass, and only while the building is active, as For offers FARM in
    /// no other case.
    /// </summary>
    bool IsPossible(long person, MapThingRow building) =>
        alliances.MemberOf(person) is { } member && BuildingActions.For(building, member.AllianceId).Contains(AllianceBuildingAction_FARM);
}
