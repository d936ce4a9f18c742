/*
 * Carries a spy's march to an alliance building from the order to the reports. Aim checks the
 * order and names the leader of the holding alliance as the opposing player. Arrive tries the
 * spy's skills against that leader, reports to the sender and, if the spy was detected, warns the
 * victims. Ownership is checked at both ends, because the building can change hands while the spy
 * is travelling.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Spies;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Spies on their way to a building of another alliance. The leader's counter-espionage protects it like his own city.</summary>
sealed class BuildingSpies(
    World world, AllianceBuildingBook buildings, AllianceBuildingMessages messages, BuildingArmies armies, BotGuards guards, MarchForces forces,
    SpySkills skills, SpyFindings findings, AllianceBook alliances, GuardianMessages people, MapBook map, ReportBook reports,
    NoFightLetters letters) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_ESPIONAGE, Shr.TargetType.TargetType_ALLIANCE_BUILDING);

    public MarchGoal Aim(long player, Req.March order)
    {
        var building = buildings.Find(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        // Spies travel without troops, so an order that brings some is refused, as is one against
        // a building held by the player's own alliance.
        if (order.army?.troops.Count > 0 || IsOwn(player, building)) throw Refusal.NotAllowed();
        long leader = alliances.LeaderOf(building.Site!.HolderId).Owner;
        return new(building.Id, building.Tile)
        {
            Player = leader,
            Level = building.Level,
            Costs = [skills.CostAtBuilding(player, building.Level)],
        };
    }

    /// <summary>Turns back if the building now belongs to the spy's own alliance.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var building = buildings.Get(march.TargetId);
        if (IsOwn(march.Owner, building))
        {
            Miss(march, push);
            return null;
        }
        // Has to precede the reading of the armies inside, so that the guards appear in the
        // findings and their owners among the victims.
        guards.Man(building);
        long leader = alliances.LeaderOf(building.Site!.HolderId).Owner;
        var (spy, owner, home) = (people.Info(march.Owner), people.Info(leader), map.CityOf(march.Owner)!.Value.Tile.ToMessage());
        var dice = world.Dice();
        // Success and detection are separate results, so a successful spy can still be detected,
        // and a failed one can go unnoticed.
        var (isSuccessful, isDetected) = skills.Try(march.Owner, leader, dice);
        var report = SpyDrafts.Spied(isSuccessful, isDetected, owner, home, march.Target.ToMessage());
        report.allianceBuildingInfo = messages.Info(building, march.Owner);
        // A failed attempt still reports the building itself, but neither its garrison nor its
        // stock.
        if (isSuccessful) findings.Fill(report, Garrison(building, leader), Stock(building), owner, skills.Accuracy(march.Owner), dice);
        reports.Add(march.Owner, SpyDrafts.ForSender(report), push);
        if (!isDetected) return null;

        // The leader is warned even without an army inside, and nobody twice: owners 7, 7 and 9
        // with leader 9 give 7 and 9.
        foreach (long victim in armies.Inside(building).Select(army => army.Owner).Append(leader).Distinct())
        {
            var warning = SpyDrafts.ForVictim(isSuccessful, spy, people.Info(victim), home, march.Target.ToMessage(), march.TargetType, march.TargetId);
            warning.report!.spyDetectedReport!.allianceBuildingInfo = messages.Info(building, victim);
            reports.Add(victim, warning, push);
        }
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => letters.AddGone(march, push);

    /// <summary>Combines all armies inside.</summary>
    Force Garrison(MapThingRow building, long leader)
    {
        // Equal troops are added up across armies: 300 and 200 of one kind become a single entry
        // of 500. A force has room for one guardian, so the first one found stands for all.
        Force[] all = [.. armies.Inside(building).Select(forces.Of)];
        return new(leader, [.. all.SelectMany(force => force.Troops).GroupBy(troops => troops.Id, (id, same) => (id, same.Sum(troops => troops.Amount)))],
            all.FirstOrDefault(force => force.Guardian != null)?.Guardian, Modifiers: [], FreeBeds: 0);
    }

    /// <summary>
    /// Less than one whole unit is reported as nothing, and fractions are dropped: 1250.7 becomes
    /// 1250.
    /// </summary>
    Dictionary<Shr.ResourceName, long> Stock(MapThingRow building) =>
        building.Site!.Stock < 1 ? [] : new() { [buildings.LevelOf(building).resourceName] = (long)building.Site.Stock };

    /// <summary>
    /// For a person without an alliance the left side is null, which equals no holder, so the
    /// result is false.
    /// </summary>
    bool IsOwn(long person, MapThingRow building) => alliances.MemberOf(person)?.AllianceId == building.Site!.HolderId;
}
