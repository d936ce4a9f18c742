/*
 * Handles marches that gather a resource on a farming ground. Aim checks the order, Arrive fixes
 * how much the army can take, how fast and until when, and Leave or End settles the result.
 * Nothing is subtracted from the ground during the stay, so End brings the ground, the loot, the
 * event points, the report and the guardian's experience up to date together. An army that finds
 * its ground gone or occupied only gets a report.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Gathering;

/// <summary>Marches that gather on farming grounds. The ground's amount is updated when they leave.</summary>
sealed class FieldGathering(
    World world, MapBook map, MarchBook marches, ArmyRules army, MarchModifiers modifiers, GuardianBook guardians, DeedBook deeds,
    GatheringReports reports, StaticDataBook definitions) : IMarchKind
{
    const int UNITS_PER_EXPERIENCE = 50;

    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (MarchType_FARM, Shr.TargetType.TargetType_FARMINGGROUND);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.FarmingGround } ground) throw MarchRefusal.TargetGone();
        // A player can have one army per ground. Marches that are returning or spying do not
        // count.
        if (marches.Of(player).Any(march => march.TargetId == ground.Id && march is { Stage: not MarchStage.Returning, Type: not MarchType_ESPIONAGE }))
            throw Refusal.WrongState();
        var leader = guardians.Find(player, order.army?.guardians.FirstOrDefault()?.id ?? 0);
        // A ground with a type demands a leader with that key. Only the first guardian of the army
        // is considered, and an army without one is refused.
        if (ground.Type != "" && leader?.Key != ground.Type) throw Refusal.RequirementMissing();
        // ResourceName_GOLD becomes GOLD, the form that DeedBook.Gather takes.
        return new(ground.Id, ground.Tile) { Name = ground.Resource.ToString()["ResourceName_".Length..], Level = ground.Level };
    }

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        if (map.Find(march.TargetId) is not { } ground)         // emptied in the same second by the army that was driven out
        {
            Miss(march, push);
            return null;
        }
        if (marches.OccupierOf(ground.Id) != null)
        {
            reports.Add(march, ground, gathered: 0, experience: 0, ReportSummary_FARMING_ENDED_BEGINNER_REACHED_OCCUPIED_FARMING_GROUND, push);
            return null;
        }
        double share = ground.Resource == Shr.ResourceName.ResourceName_WORSHIP ? definitions.Data.worshipLootFactor : 1;
        // An army that could carry 1000 gets a capacity of 600 on a ground with 600 left. At a
        // speed of 2.5 it then stays for 240 seconds, or less if the ground expires earlier.
        march.Capacity = Math.Min(GameRound.Down(army.Capacity(march) * share), ground.Amount);
        march.GatheringSpeed = Speed(march, ground);
        long end = world.Now + GameRound.Up(march.Capacity / march.GatheringSpeed);
        return new(MarchType_OCCUPIER, Math.Min(end, ground.ExpiresAt));
    }

    public void Miss(MarchRow march, PushQueue push) =>
        reports.Add(march, ground: null, gathered: 0, experience: 0, ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED, push);

    public void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        // This must be read before End reduces the amount. If the ground holds more than was
        // gathered, the army's capacity was the limit. A missing ground makes the comparison false
        // and is reported as depleted.
        bool isFull = map.Find(march.TargetId)?.Amount > march.Gathered(world.Now);
        End(march, push, isRecalled ? ReportSummary_FARMING_ENDED_TROOPS_RECALLED
            : isFull ? ReportSummary_FARMING_ENDED_LOOT_CAPACITY_REACHED : ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED);
    }

    /// <summary>Adds the gathered amount to the army's loot without sending it home.</summary>
    public void End(MarchRow march, PushQueue push, Shr.ReportSummary ending)
    {
        // The amount is taken before speed and capacity are reset below, and the later steps share
        // it. If the ground is gone, only its update is skipped; loot, points and report still
        // follow.
        long gathered = march.Gathered(world.Now);
        var ground = map.Find(march.TargetId);
        if (ground != null)
        {
            map.Edit(ground).Amount -= (int)gathered;
            if (ground.Amount < 1) map.Remove(ground);
        }
        march.Take("RESOURCE", march.TargetName, gathered);
        march.GatheringSpeed = march.Capacity = 0;
        deeds.Gather(march.Owner, march.TargetName, gathered);
        // Integer division drops the remainder: 1249 units give 24 experience.
        int experience = (int)gathered / UNITS_PER_EXPERIENCE;
        reports.Add(march, ground, gathered, experience, ending, push);
        if (guardians.Find(march.Owner, march.Guardian) is { } leader) guardians.AddExperience(leader, experience);
    }

    double Speed(MarchRow march, MapThingRow ground)
    {
        var faster = modifiers.Sum(march.Owner, guardians.Find(march.Owner, march.Guardian), Shr.ModifierTarget.ModifierTarget_PLUNDER_SPEED);
        // The definitions must have a row for each combination of resource and level on the map,
        // because the result of Find is used unchecked.
        return faster.Of(definitions.Data.farmingGrounds.Find(data => data.resource == ground.Resource && data.level == ground.Level)!.gatherSpeed);
    }
}
