/*
 * Runs a march against a beast from the order to the report. Aim checks the order and fixes the
 * target and its cost, and Arrive then chooses Miss for a dead beast or Fight for a living one.
 * Fight takes damage and wounds from HuntRules, adds loot through HuntRewards and files the
 * report. If the beast dies, Kill also decides on the shrine and lets HuntRecords count the kill.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>Marches that hunt beasts.</summary>
sealed class MonsterHunt(
    World world, MapBook map, ArmyRules army, MarchModifiers modifiers, HuntRewards rewards, HuntRecords records, HuntReports reports, GuardianBook guardians,
    StaticDataBook definitions) : IMarchKind
{
    /// <summary>In seconds: the time for which a dead beast stays on the map.</summary>
    const int BODY_LIFETIME = 60;
    const double SHRINE_CHANCE = 0.1;

    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_MONSTERATTACK, Shr.TargetType.TargetType_MONSTER);

    public MarchGoal Aim(long player, Req.March order)
    {
        // The pattern also refuses bodies, which are still on the map but have no health.
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Monster, Health: > 0 } beast) throw MarchRefusal.TargetGone();
        if (beast.Level > records.HighestLevelAllowed(player)) throw Refusal.RequirementMissing();
        return new(beast.Id, beast.Tile) { Name = beast.Type, Level = beast.Level, Costs = definitions.Data.monsterAttackCost[beast.Level - 1].cost };
    }

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var beast = map.Find(march.TargetId)!;
        // Another march may have killed the beast in the meantime, and its body is still found for
        // BODY_LIFETIME seconds.
        if (beast.Health <= 0) Miss(march, push);
        else Fight(march, beast, push);
        return null;
    }

    /// <summary>The march does not count as arrived, because its owner would be told of a fight.</summary>
    public void Miss(MarchRow march, PushQueue push)
    {
        march.HasArrived = false;
        reports.AddMiss(march, push);
    }

    void Fight(MarchRow march, MapThingRow beast, PushQueue push)
    {
        // Read once, before Wound changes the troops, so that damage and wounds rest on the same
        // power. With 500 power against a needed 1000, a beast at full health loses 50 percent and
        // a tenth of the troops are wounded.
        long power = army.Power(march);
        int needed = definitions.Data.monsterAttackNeededPower[beast.Level - 1].power;
        double damage = HuntRules.Damage(power, needed, beast.Health);
        HuntRules.Wound(march.Troops, power, needed);
        map.Edit(beast).Health = Math.Round(beast.Health - damage, 3);      // rounded, so that three hits of a third kill the beast

        int experience = HuntRewards.Experience(beast, damage);
        var leader = guardians.Find(march.Owner, march.Guardian);
        if (beast.Health > 0) HuntRewards.AddTrail(beast, damage, march);
        else Kill(march, leader, beast, push);
        // Comes after wounds, loot and shrine are settled, because AddFight reads them from the
        // march and the beast.
        reports.AddFight(march, beast, damage, experience, push);
        if (leader != null) guardians.AddExperience(leader, experience);
    }

    void Kill(MarchRow march, GuardianRow? leader, MapThingRow beast, PushQueue push)
    {
        var likelier = modifiers.Sum(march.Owner, leader, Shr.ModifierTarget.ModifierTarget_INCREASE_SHRINE_SPAWN_CHANCE);
        beast.BecomesShrine = world.Dice().NextDouble() < likelier.Of(SHRINE_CHANCE);
        beast.ExpiresAt = world.Now + BODY_LIFETIME;
        rewards.AddKill(beast, march);
        records.CountKill(march.Owner, beast, push);
    }
}
