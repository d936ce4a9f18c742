using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The speed at which armies construct, repair and tear down, the capacity of buildings, and the change of their stock.</summary>
sealed class BuildingWork(World world, AllianceBuildingBook buildings, MarchModifiers modifiers, GuardianBook guardians, StaticDataBook definitions)
{
    const int REGENERATION_SECONDS = 8 * HOUR;
    /// <summary>The gathering speed of a building equals that of a farming ground with this many levels per building level.</summary>
    const int GROUND_LEVELS = 3;

    static readonly Dictionary<Shr.MarchType, Shr.ModifierTarget> s_bonuses = new()
    {
        [Shr.MarchType.MarchType_CONSTRUCT] = ModifierTarget_AB_CONSTRUCTION_SPEED,
        [Shr.MarchType.MarchType_REPAIR] = ModifierTarget_AB_REPAIR_SPEED,
        [Shr.MarchType.MarchType_DESTRUCT] = ModifierTarget_AB_DESTRUCTION_SPEED,
    };

    /// <summary>Returns 0 for armies that do not work on the building.</summary>
    public double PointsPerSecond(MarchRow march)
    {
        if (!s_bonuses.TryGetValue(march.Type, out var bonus)) return 0;
        var leader = guardians.Find(march.Owner, march.Guardian);
        double points = march.Troops.Sum(troop => troop.Ready * PointsOf(definitions.Troop(troop.Id).tier)) + (leader == null ? 0 : PointsOf(leader));
        return modifiers.Sum(march.Owner, leader, bonus).Of(points);
    }

    /// <summary>Returns how many more troops of this player fit into the building.</summary>
    public long RoomFor(long player, MapThingRow building, IEnumerable<MarchRow> others) => Math.Max(0,
        modifiers.Sum(player, leader: null, ModifierTarget_AB_BUILDING_CAPACITY).OfWhole(buildings.LevelOf(building).maxTroopCapacity)
            - BuildingArmies.SizeOf(others));

    public double GatheringSpeed(MarchRow march, MapThingRow building)
    {
        var resource = buildings.LevelOf(building).resourceName;
        var grounds = definitions.Data.farmingGrounds.Where(data => data.resource == resource);
        double speed = grounds.Last(data => data.level <= building.Level * GROUND_LEVELS).gatherSpeed;
        return modifiers.Sum(march.Owner, guardians.Find(march.Owner, march.Guardian), ModifierTarget_PLUNDER_SPEED, ModifierTarget_AB_PLUNDER_SPEED).Of(speed);
    }

    public double Regeneration(MapThingRow building) => (double)buildings.LevelOf(building).resourcesTotal / REGENERATION_SECONDS * world.Pace;

    double PointsOf(int tier) => definitions.Data.allianceBuildingTroopConstructionPoints.Find(data => data.troopTier == tier)?.pointsPerSecond ?? 0;

    double PointsOf(GuardianRow guardian) => definitions.Data.allianceBuildingGuardianConstructionPoints.Find(data => data.guardianLevel == guardian.Level)
        ?.pointsPerSecondByEvolution.ElementAtOrDefault(guardian.Evolution) ?? 0;
}
