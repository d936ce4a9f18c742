/*
 * Handles the marches whose armies stay in an alliance building to work on it or guard it. Aim
 * checks an order against the building's possible actions, the armies already there or coming, and
 * the room left. Arrive checks the action again, since the state may have changed on the way, and
 * lets the army stay. Arrivals and departures both lead to BuildingProgress.Recount, because the
 * armies inside determine how the work goes on.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Marches that stay in an alliance building to construct, repair, guard or tear it down.</summary>
sealed class BuildingDuty(
    AllianceBuildingBook buildings, BuildingArmies armies, BuildingWork work, BuildingProgress progress, AllianceBook alliances) : IMarchKind
{
    /// <summary>
    /// IsPossible looks up errands here without a test, so each type that Handles accepts needs an
    /// entry.
    /// </summary>
    static readonly Dictionary<Shr.MarchType, Shr.AllianceBuildingAction> s_actions = new()
    {
        [MarchType_CONSTRUCT] = AllianceBuildingAction_CONSTRUCT,
        [MarchType_REPAIR] = AllianceBuildingAction_REPAIR,
        [MarchType_GARRISON] = AllianceBuildingAction_GARRISON,
        [MarchType_DESTRUCT] = AllianceBuildingAction_DESTRUCT,
    };

    public bool Handles(Shr.MarchType type, Shr.TargetType target) => target == Shr.TargetType.TargetType_ALLIANCE_BUILDING && s_actions.ContainsKey(type);

    public MarchGoal Aim(long player, Req.March order)
    {
        var building = buildings.Find(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (!IsPossible(player, building, order.marchType)) throw Refusal.WrongState();
        MarchRow[] others = [.. armies.All(building)];
        // Each player may have one army per building, and those still on their way count too.
        if (others.Any(march => march.Owner == player)) throw Refusal.WrongState();
        // One guardian is allowed among all armies of the building. An order without an army
        // passes this test and the next, as comparisons with null are false.
        if (order.army?.guardians.Count > 0 && others.Any(march => march.Guardian != 0)) throw Refusal.LimitReached();
        if (order.army?.troops.Sum(troop => (long)troop.amount) > work.RoomFor(player, building, others)) throw MarchRefusal.ArmyTooLarge();
        return new(building.Id, building.Tile) { Level = building.Level };
    }

    /// <summary>Builders who arrive after the work is finished stay as guards if the building can have some. All others turn back.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var building = buildings.Get(march.TargetId);
        if (!IsPossible(march.Owner, building, march.Errand))
        {
            // If a citadel is finished while builders travel, it no longer offers CONSTRUCT but
            // does offer GARRISON, so they become guards. An active resource building offers only
            // FARM, so they turn back.
            if (!IsPossible(march.Owner, building, MarchType_GARRISON)) return null;
            march.Errand = MarchType_GARRISON;
        }
        march.Type = march.Errand;
        progress.Recount(building, push);
        // Gathering marches give their end time here. The -1 means that this stay has none.
        return new(march.Errand, -1);
    }

    /// <summary>
    /// Nothing is left to recount if the building is gone. Otherwise the march is passed on, so
    /// that Recount knows which army is leaving.
    /// </summary>
    public void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        if (buildings.Find(march.TargetId) is { } building) progress.Recount(building, push, leaving: march);
    }

    bool IsPossible(long person, MapThingRow building, Shr.MarchType errand) =>
        alliances.MemberOf(person) is { } member && BuildingActions.For(building, member.AllianceId).Contains(s_actions[errand]);
}
