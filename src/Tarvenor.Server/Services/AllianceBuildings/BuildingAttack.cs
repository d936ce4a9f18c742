/*
 * Settles rallies that reach an alliance building held by another side. Aim and ObstacleTo share
 * one rule, IsPossible, which rests on the actions that BuildingActions offers. Arrive mans the
 * bot guards, lets Storm fight against the armies inside and reports to both sides. A lost attack
 * only leads to a recount of the building's progress, while a won one goes on to Occupation, which
 * begins or ends an invasion. Arrive returns null on each path, so the attackers do not stay.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.Services.Reports;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Attacks on buildings of other alliances, and on own buildings that were invaded.
/// The winners return home, and their alliance holds the building.</summary>
sealed class BuildingAttack(
    AllianceBuildingBook buildings, AllianceBuildingMessages messages, BuildingArmies armies, BuildingProgress progress, Occupation occupation,
    BotGuards guards, Landlords landlords, Storm storm, MarchForces forces, AllianceBook alliances, BattleDrafts drafts, ReportBook reports,
    RallyReports rallyReports) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_RALLY_ATTACK, Shr.TargetType.TargetType_ALLIANCE_BUILDING);

    public MarchGoal Aim(long player, Req.March order)
    {
        var building = buildings.Find(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (!IsPossible(player, building)) throw Refusal.NotAllowed();
        return new(building.Id, building.Tile) { Level = building.Level };
    }

    /// <summary>Bots do not attack while no player is online.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var building = buildings.Get(march.TargetId);
        if (alliances.IsBot(march.Owner) && !landlords.AreOnline(building.Site!.HolderId)) return null;
        // The guards have to be placed before the holders are listed, or they would be missing
        // from the fight.
        guards.Man(building);
        MarchRow[] holders = [.. armies.Inside(building)];
        // Copied before the fight, so that the reports to defenders do not depend on what the
        // fight does to the march rows.
        long[] owners = [.. holders.Select(holder => holder.Owner)];
        int side = alliances.MemberOf(march.Owner)!.AllianceId;
        var fight = storm.Fight(march, holders, push);
        foreach (var army in forces.PartyOf(march))
            reports.Add(army.Owner, drafts.ForAttacker(fight with { Building = messages.Info(building, army.Owner) }), push);
        foreach (long owner in owners) reports.Add(owner, drafts.ForDefender(fight with { Building = messages.Info(building, owner) }), push);

        if (!fight.Outcome.AttackerWon)
        {
            progress.Recount(building, push);
            return null;
        }
        // This starts the hour in which BotGuards.Man adds no new guards, so the place is not
        // refilled at once.
        guards.Lose(building);
        // Attackers who own the building have recaptured it, so the invasion ends. Any others
        // become its invaders.
        if (side == building.Site!.AllianceId) occupation.End(building, push);
        else occupation.Begin(building, side, march.Owner, push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => rallyReports.AddToAll(march, Shr.ReportSummary.ReportSummary_RALLY_CANCELLED_EXPIRED, push);

    /// <summary>Returns a reason if an ally has taken the building already, or if the attacker has left the alliance.</summary>
    public Shr.ReportSummary? ObstacleTo(MarchRow march) =>
        IsPossible(march.Owner, buildings.Get(march.TargetId)) ? null : Shr.ReportSummary.ReportSummary_RALLY_CANCELLED_EXPIRED;

    /// <summary>
    /// The holder has to be ruled out here, because For also lists ATTACK for members at their own
    /// active citadel. Players without an alliance fail the first test.
    /// </summary>
    bool IsPossible(long person, MapThingRow building) => alliances.MemberOf(person)?.AllianceId is { } side && side != building.Site!.HolderId
        && BuildingActions.For(building, side).Any(action => action is AllianceBuildingAction_ATTACK or AllianceBuildingAction_RECAPTURE);
}
