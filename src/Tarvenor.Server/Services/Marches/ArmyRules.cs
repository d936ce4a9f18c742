using Tarvenor.Rules;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Calculates the properties of an army on a march: maximum size, speed, capacity and power.</summary>
sealed class ArmyRules(MarchModifiers modifiers, GuardianBook guardians, GearBook gear, StaticDataBook definitions)
{
    public int LargestSize(long player, GuardianRow? leader) =>
        MarchWork.ArmySize(definitions.Data.marchArmySize, modifiers.Sum(player, leader, ModifierTarget_MARCH_SIZE));

    /// <summary>Returns the speed of the slowest troop.</summary>
    public float Speed(long player, GuardianRow? leader, IEnumerable<Shr.TroopId> troops)
    {
        var faster = modifiers.Sum(player, leader, ModifierTarget_ARMY_SPEED);
        return (float)troops.Min(id => faster.Of(definitions.Troop(id).marchSpeed));
    }

    public int TravelSeconds(double distance, float speed) => MarchWork.Seconds((float)distance, speed, definitions.Data.marchSpeedToMapSpeedFactor);

    /// <summary>Returns the number of resource units that the army can carry. Wounded troops carry nothing.</summary>
    public long Capacity(MarchRow march)
    {
        var leader = guardians.Find(march.Owner, march.Guardian);
        bool atAllianceBuilding = march.TargetType == Shr.TargetType.TargetType_ALLIANCE_BUILDING;
        return GameRound.Down(march.Troops.Sum(troop =>
            troop.Ready * modifiers.Sum(march.Owner, leader, MarchWork.LoadTargets(troop.Id, atAllianceBuilding)).Of(definitions.Troop(troop.Id).loot)));
    }

    /// <summary>Returns the power of the healthy troops and of the guardian with its gear.</summary>
    public long Power(MarchRow march)
    {
        long troops = march.Troops.Sum(troop => (long)troop.Ready * definitions.Troop(troop.Id).power);
        if (guardians.Find(march.Owner, march.Guardian) is not { } leader) return troops;
        return troops + gear.PowerOf(guardians.KindOf(leader), leader.Level, leader.Evolution, gear.WornBy(march.Owner, leader.Id).Select(piece => piece.Plan));
    }
}
