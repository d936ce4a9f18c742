using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Hunts;

/// Marches that hunt the beasts of the map.
sealed class MonsterHunt(
    World world, MapBook map, ArmyRules army, MarchModifiers modifiers, HuntRewards rewards, StatBook stats, GuardianBook guardians,
    StaticDataBook definitions) : IMarchKind
{
    /// In seconds: how long a dead beast lies on the map.
    const int BODY_LIFETIME = 60;
    const double SHRINE_CHANCE = 0.1;

    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_MONSTERATTACK, Shr.TargetType.TargetType_MONSTER);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Monster, Health: > 0 } beast) throw MarchRefusal.TargetGone();
        if (beast.Level > 1 + stats.Value(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED)) throw Refusal.RequirementMissing();
        return new(beast.Id, beast.Tile) { Name = beast.Type, Costs = definitions.Data.monsterAttackCost[beast.Level - 1].cost };
    }

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var beast = map.Find(march.TargetId)!;
        if (beast.Health <= 0) return null;
        long power = army.Power(march);
        int needed = definitions.Data.monsterAttackNeededPower[beast.Level - 1].power;
        double damage = HuntRules.Damage(power, needed, beast.Health);
        HuntRules.Wound(march.Troops, power, needed);
        map.Edit(beast).Health -= damage;

        if (guardians.Find(march.Owner, march.Guardian) is { } leader) guardians.AddExperience(leader, HuntRewards.Experience(beast, damage));
        if (beast.Health > 0)
        {
            HuntRewards.AddTrail(beast, damage, march);
        }
        else
        {
            beast.ExpiresAt = world.Now + BODY_LIFETIME;
            beast.BecomesShrine = world.Dice().NextDouble() < ShrineChance(march);
            rewards.AddKill(beast, march);
            CountKill(march.Owner, beast);
        }
        return null;
    }

    double ShrineChance(MarchRow march) =>
        modifiers.Sum(march.Owner, guardians.Find(march.Owner, march.Guardian), Shr.ModifierTarget.ModifierTarget_INCREASE_SHRINE_SPAWN_CHANCE).Of(SHRINE_CHANCE);

    void CountKill(long player, MapThingRow beast)
    {
        stats.Add(player, StatNames.MONSTERS_KILLED);
        stats.Reach(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED, beast.Level);
        var table = world.Table<HuntRow>();
        var row = table.Edit(player, beast.Type) ?? table.Add(player, beast.Type, new());
        row.Level = Math.Max(row.Level, beast.Level);
    }
}
