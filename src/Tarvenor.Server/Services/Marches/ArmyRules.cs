using Tarvenor.Rules;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Marches;

/// What an army can do on a march: how large it may be, how fast it goes, how much it carries, and its power.
sealed class ArmyRules(MarchModifiers modifiers, GuardianBook guardians, GearBook gear, StaticDataBook definitions)
{
    public int LargestSize(long player, GuardianRow? leader) =>
        MarchWork.ArmySize(definitions.Data.marchArmySize, modifiers.Sum(player, leader, ModifierTarget_MARCH_SIZE));

    /// That of the slowest troop.
    public float Speed(long player, GuardianRow? leader, IEnumerable<Shr.TroopId> troops)
    {
        var faster = modifiers.Sum(player, leader, ModifierTarget_ARMY_SPEED);
        return (float)troops.Min(id => faster.Of(definitions.Troop(id).marchSpeed));
    }

    public int TravelSeconds(double distance, float speed) => MarchWork.Seconds((float)distance, speed, definitions.Data.marchSpeedToMapSpeedFactor);

    /// How many units of a resource the troops carry. The wounded carry nothing.
    public long Capacity(MarchRow march)
    {
        var leader = guardians.Find(march.Owner, march.Guardian);
        bool atAllianceBuilding = march.TargetType == Shr.TargetType.TargetType_ALLIANCE_BUILDING;
        return GameRound.Down(march.Troops.Sum(troop =>
            troop.Ready * modifiers.Sum(march.Owner, leader, MarchWork.LoadTargets(troop.Id, atAllianceBuilding)).Of(definitions.Troop(troop.Id).loot)));
    }

    /// Of the troops that can fight, and of the guardian who leads them with his gear.
    public long Power(MarchRow march)
    {
        long troops = march.Troops.Sum(troop => (long)troop.Ready * definitions.Troop(troop.Id).power);
        if (guardians.Find(march.Owner, march.Guardian) is not { } leader) return troops;
        return troops + GuardianRules.Power(guardians.KindOf(leader), leader.Level, leader.Evolution)
            + gear.WornBy(march.Owner, leader.Id).Sum(piece => (long)gear.Plan(piece.Plan).equipPower);
    }
}
