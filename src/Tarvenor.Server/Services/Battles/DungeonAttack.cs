using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Battles;

/// Marches against one of the apostates in a dungeon. The dungeon goes with its last apostate.
// STAND-IN(rallies): several players cannot go together yet.
sealed class DungeonAttack(
    World world, MapBook map, MarchForces forces, Battlefield battlefield, GuardianMessages people, StatBook stats, BattleDrafts drafts, ReportBook reports)
    : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_RALLY_ATTACK, Shr.TargetType.TargetType_DUNGEON);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Dungeon } dungeon) throw MarchRefusal.TargetGone();
        var apostate = DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.id == order.targetChildId);
        return apostate?.killedAt == 0 ? new(dungeon.Id, dungeon.Tile) { Costs = apostate.costs } : throw MarchRefusal.TargetGone();
    }

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var dungeon = map.Find(march.TargetId)!;
        var enemy = DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.id == march.TargetChildId)!;
        if (enemy.killedAt != 0)
        {
            ReportNoFight(march, ReportSummary_RALLY_CANCELLED_APOSTATE_KILLED, push);
            return null;
        }

        var inhabitants = new Force(
            Owner: 0, [.. enemy.army!.troops.Select(troop => (troop.troopId, troop.amount))], Guardian: null, Modifiers: [], FreeBeds: 0);
        var fight = battlefield.Fight([forces.Of(march)], [inhabitants], march.Target, push);
        forces.Suffer(march, fight.Outcome.Attacker.Troops);
        if (fight.Outcome.AttackerWon)
        {
            Kill(dungeon, march.TargetChildId);
            stats.Add(march.Owner, "APOSTATES_KILLED");
            foreach (var reward in enemy.rewards) march.Take(reward.category, reward.type, (long)reward.amount);
        }
        reports.Add(march.Owner, drafts.ForAttacker(fight with { Apostate = enemy, Loot = fight.Outcome.AttackerWon ? enemy.rewards : [] }), push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => ReportNoFight(march, ReportSummary_RALLY_CANCELLED_DUNGEON_EXPIRED, push);

    void Kill(MapThingRow dungeon, long apostate)
    {
        if (DungeonRules.HasOneApostateLeft(dungeon)) map.Remove(dungeon);
        else map.Edit(dungeon).Apostates.Find(each => each.Id == apostate)!.KilledAt = world.Now;
    }

    void ReportNoFight(MarchRow march, Shr.ReportSummary reason, PushQueue push) =>
        reports.Add(march.Owner, OtherDrafts.RallyCancelled(reason, march.Target.ToMessage(), new() { initiator = people.Info(march.Owner) }), push);
}
