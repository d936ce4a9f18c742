/*
 * Handles rallies against the throne. Aim checks the order, ObstacleTo tells whether a march has
 * lost its purpose, and Arrive fights the armies inside and reports to both sides. After a
 * victory, ThroneGuard.HandOver sends the remaining guards home and records the new holder; the
 * attackers do not stay.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Attacks on the throne, which are only possible during a war and from its battleground.
/// The winners return home, and their alliance holds the throne.</summary>
sealed class ThroneAttack(
    ThroneWar war, BuildingArmies armies, BotGuards guards, Storm storm, ThroneGuard guard, MarchForces forces, MapBook map, CityBook cities,
    AllianceBook alliances, BattleDrafts drafts, ReportBook reports) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_RALLY_ATTACK, Shr.TargetType.TargetType_THRONE_WARS_LOCATION);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Throne } throne) throw MarchRefusal.TargetGone();
        if (!war.IsRunning) throw ThroneRefusal.NoWar();
        if (!IsRival(player)) throw Refusal.NotAllowed();
        // The position of the player's city counts here, so it must stand within the throne's
        // reach when the order is given.
        if (!throne.Reach.Contains(cities.Get(player).Tile)) throw ThroneRefusal.OutsideBattleground();
        return new(throne.Id, throne.Tile);
    }

    /// <summary>Returns a reason if the war is over or an ally has taken the throne already.</summary>
    public Shr.ReportSummary? ObstacleTo(MarchRow march) =>
        war.IsRunning && IsRival(march.Owner) ? null : Shr.ReportSummary.ReportSummary_RALLY_CANCELLED_EXPIRED;

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var throne = map.Find(march.TargetId)!;
        // The guards must be manned before the armies inside are read, or bots placed by this call
        // would be missing from the defence.
        guards.Man(throne, war.State.HolderId, war.State.GuardsLostAt);
        MarchRow[] holders = [.. armies.Inside(throne)];
        // The owners are noted before the fight, so the reports below do not depend on what it
        // does to the defending armies.
        long[] owners = [.. holders.Select(holder => holder.Owner)];
        // The mark is set before the drafts are made, so the reports of both sides are based on
        // it.
        var fight = storm.Fight(march, holders, push) with { IsForThrone = true };
        foreach (var army in forces.PartyOf(march)) reports.Add(army.Owner, drafts.ForAttacker(fight), push);
        foreach (long owner in owners) reports.Add(owner, drafts.ForDefender(fight), push);
        if (!fight.Outcome.AttackerWon) return null;

        guard.HandOver(alliances.MemberOf(march.Owner)!.AllianceId, push);
        return null;
    }

    /// <summary>
    /// Persons without an alliance are never rivals. While nobody holds the throne, the holder is
    /// 0, and members of any alliance with another id are rivals.
    /// </summary>
    bool IsRival(long person) => alliances.MemberOf(person)?.AllianceId is { } side && side != war.State.HolderId;
}
