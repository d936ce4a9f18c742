/*
 * Runs a rally against one apostate, which is identified by the dungeon's id and the child id
 * within it. Aim accepts only a living apostate, and ObstacleTo reports when it has been killed
 * since. Arrive fights its army, applies the losses to the party, and after a victory hands out
 * the rewards and marks the apostate as killed. Only the marches suffer: the losses of the
 * inhabitants are not written back, so a defeat leaves the apostate as it was.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Rallies against an apostate in a dungeon. The dungeon disappears with its last apostate.</summary>
sealed class DungeonAttack(
    World world, MapBook map, MarchForces forces, Battlefield battlefield, Spoils spoils, StatBook stats, BattleDrafts drafts, ReportBook reports,
    RallyReports rallyReports) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_RALLY_ATTACK, Shr.TargetType.TargetType_DUNGEON);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Dungeon } dungeon) throw MarchRefusal.TargetGone();
        var apostate = DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.id == order.targetChildId);
        // An unknown child id is refused like a killed apostate, because null does not equal 0.
        return apostate?.killedAt == 0 ? new(dungeon.Id, dungeon.Tile) { Costs = apostate.costs } : throw MarchRefusal.TargetGone();
    }

    public Shr.ReportSummary? ObstacleTo(MarchRow march) => EnemyOf(march).killedAt != 0 ? ReportSummary_RALLY_CANCELLED_APOSTATE_KILLED : null;

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var party = forces.PartyOf(march);
        var enemy = EnemyOf(march);
        // Owner 0 stands for no player: it keeps the fight out of the battle statistics and the
        // inhabitants out of the player list of their side.
        var inhabitants = new Force(
            Owner: 0, [.. enemy.army!.troops.Select(troop => (troop.troopId, troop.amount))], Guardian: null, Modifiers: [], FreeBeds: 0);
        var fight = battlefield.Fight([.. party.Select(forces.Of)], [inhabitants], march.Target, push) with { Apostate = enemy };
        forces.Suffer(party, fight.Outcome);
        bool hasWon = fight.Outcome.AttackerWon;
        if (hasWon)
        {
            fight = fight with { Loot = enemy.rewards };
            // The enemy was read before the fight, so its rewards and report data remain at hand
            // even if this removes the dungeon.
            Kill(map.Find(march.TargetId)!, march.TargetChildId);
        }
        var loot = spoils.Divide(fight, party, roundsUp: true);
        foreach (var (index, army) in party.Index())
        {
            // Each member of the party counts the kill, not just the leader.
            if (hasWon) stats.Add(army.Owner, "APOSTATES_KILLED");
            reports.Add(army.Owner, drafts.ForAttacker(fight with { Loot = loot[index] }), push);
        }
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => rallyReports.AddToAll(march, ReportSummary_RALLY_CANCELLED_DUNGEON_EXPIRED, push);

    Shr.DungeonApostateInfo EnemyOf(MarchRow march) => DungeonRules.FindApostate(map.Find(march.TargetId), march.TargetChildId)!;

    void Kill(MapThingRow dungeon, long apostate)
    {
        // Asked before the kill is recorded, so the one left is the apostate that dies now.
        // Otherwise only its time of death is set, which makes Aim and ObstacleTo treat it as
        // gone.
        if (DungeonRules.HasOneApostateLeft(dungeon)) map.Remove(dungeon);
        else map.Edit(dungeon).Apostates.Find(each => each.Id == apostate)!.KilledAt = world.Now;
    }
}
