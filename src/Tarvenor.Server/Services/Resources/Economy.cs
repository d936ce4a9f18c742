using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Resources;

/// <summary>The production, consumption and storage of a city with all modifiers.
/// Values are calculated per building, as the building's screen shows them.</summary>
sealed class Economy(World world, BuildingBook buildings, ModifierBook modifiers, TroopBook troops)
{
    /// <summary>The amount of gold, brick and food that a city can store without any storage building.</summary>
    public const int FLOOR_SPACE = 6000;

    static readonly Dictionary<Shr.ResourceName, (Shr.ModifierTarget Production, Shr.ModifierTarget Space, Shr.ModifierTarget Safe)> s_targets = new()
    {
        [ResourceName_GOLD] = (ModifierTarget_GOLD_PRODUCTION, ModifierTarget_GOLD_TREASURY_CAPACITY, ModifierTarget_TREASURY_SAVE_AMOUNT),
        [ResourceName_BRICK] = (ModifierTarget_BRICK_PRODUCTION, ModifierTarget_BRICK_STOREHOUSE_CAPACITY, ModifierTarget_STOREHOUSE_SAVE_AMOUNT),
        [ResourceName_FOOD] = (ModifierTarget_FOOD_PRODUCTION, ModifierTarget_FOOD_STOREHOUSE_CAPACITY, ModifierTarget_STOREHOUSE_SAVE_AMOUNT),
        [ResourceName_ENERGY] = (ModifierTarget_ENERGY_RECOVERY_RATE, ModifierTarget_INVALID, ModifierTarget_INVALID),
        [ResourceName_STAMINA] = (ModifierTarget_STAMINA_RECOVERY_RATE, ModifierTarget_INVALID, ModifierTarget_INVALID),
    };

    public double AddPerSecond(long player, Shr.ResourceName resource)
    {
        // The obelisk produces no energy during a shield.
        if (resource == ResourceName_ENERGY && world.Table<CityRow>().Get(player)!.ShieldUntil > world.Now) return 0;
        var bonus = modifiers.Sum(player, s_targets.GetValueOrDefault(resource).Production);
        return Levels(player).SelectMany(l => l.production).Where(p => p.resourceName == resource)
            .Sum(p => PerHour(resource, bonus.Of(p.outputPerHour))) / 3600;
    }

    /// <summary>Rounds to whole units, except for energy and stamina. These recover so slowly that most bonuses would be lost.</summary>
    static double PerHour(Shr.ResourceName resource, double modified) =>
        resource is ResourceName_ENERGY or ResourceName_STAMINA ? modified : GameRound.Down(modified);

    public double SubPerSecond(long player, Shr.ResourceName resource) =>
        resource == ResourceName_FOOD ? Math.Max(0, modifiers.Sum(player, ModifierTarget_UPKEEP_REDUCTION).Of(troops.UpkeepPerHour(player))) / 3600 : 0;

    public double Space(long player, Shr.ResourceName resource)
    {
        if (resource == ResourceName_CURRENT_TRAIN) return Capacity(player, Shr.CapacityType.CapacityType_TRAIN, ModifierTarget_TRAIN_CAPACITY);
        if (resource == ResourceName_CURRENT_HEAL) return Capacity(player, Shr.CapacityType.CapacityType_HEAL, ModifierTarget_INCREASE_HOSPITAL_CAPACITY);
        var target = s_targets.GetValueOrDefault(resource).Space;
        var bonus = modifiers.Sum(player, target);
        return (target == 0 ? 0 : FLOOR_SPACE)
            + Levels(player).SelectMany(l => l.storeroom).Where(s => s.resourceName == resource).Sum(s => bonus.OfWhole(s.size));
    }

    /// <summary>Returns the amount that is protected from the troops' consumption and from enemies.</summary>
    public double Safe(long player, Shr.ResourceName resource) => modifiers.Sum(player, s_targets.GetValueOrDefault(resource).Safe).OfWhole(0);

    /// <summary>Returns the total capacity of all buildings, with the target's modifiers.</summary>
    public double Capacity(long player, Shr.CapacityType type, Shr.ModifierTarget target)
    {
        var bonus = modifiers.Sum(player, target);
        return Levels(player).Where(l => l.capacity?.capacityType == type).Sum(l => bonus.OfWhole(l.capacity!.capacity));
    }

    IEnumerable<Resp.BuildingData> Levels(long player) => buildings.Of(player).Select(buildings.Definition).OfType<Resp.BuildingData>();
}
