/*
 * Looks up what a building type yields, stores, holds or supports at a given level, either bare or
 * with the player's modifiers. The public methods find the row through DataOf and answer 0 or
 * Invalid where there is none. With ApplyModifiers they pass it to Production, Storage, Capacity
 * or Support, which choose the modifier target; the last three finish in Modified. A boostSource
 * is handed along to receive where the boost comes from, and remains untouched when nothing is
 * modified.
 */
using Tarvenor.Core;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.CapacityType;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What one level of a building does.</summary>
public sealed partial class BuildingDataProvider
{
    public double GetProductionPerHour(UiBuildingType type, int level, UiResourceType resource,
        ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null)
    {
        var produced = DataOf(type, level)?.production.Find(production => UiEnumHelper.Convert(production.resourceName) == resource);
        // Invalid gives 0 even if a row's name converts to it.
        return produced == null || resource == UiResourceType.Invalid
            ? 0
            : mode == ModificationMode.ApplyModifiers ? Production(produced, boostSource) : produced.outputPerHour;
    }

    public int GetStorageCapacity(UiBuildingType type, int level, UiResourceType resource,
        ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null)
    {
        // Only the first room for the resource counts, should a level list it twice.
        var room = DataOf(type, level)?.storeroom.Find(room => UiEnumHelper.Convert(room.resourceName) == resource);
        return room == null || resource == UiResourceType.Invalid ? 0 : mode == ModificationMode.ApplyModifiers ? Storage(room, boostSource) : room.size;
    }

    /// <summary>
    /// Rooms of size 0 are passed over, so a level that lists only such rooms stores nothing.
    /// </summary>
    public UiResourceType GetFirstStorageCapacityResourceType(UiBuildingType type, int level) =>
        DataOf(type, level)?.storeroom.Find(room => room.size > 0) is { } room ? UiEnumHelper.Convert(room.resourceName) : UiResourceType.Invalid;

    /// <summary>
    /// An index outside the list, also a negative one, gives Invalid instead of throwing.
    /// </summary>
    public UiResourceType GetProducedResource(UiBuildingType type, int level, int index) =>
        DataOf(type, level)?.production.ElementAtOrDefault(index) is { } production ? UiEnumHelper.Convert(production.resourceName) : UiResourceType.Invalid;

    public int GetCapacity(UiBuildingType type, int level, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null) =>
        DataOf(type, level)?.capacity is not { } capacity ? 0 : mode == ModificationMode.ApplyModifiers ? Capacity(capacity, boostSource) : capacity.capacity;

    public int GetSupportAmount(UiBuildingType type, int level, ModificationMode mode, OptionalOut<UiModifierSource>? boostSource = null) =>
        DataOf(type, level)?.supported is not { } supported
            ? 0
            : mode == ModificationMode.ApplyModifiers ? Support(type, supported.amount, boostSource) : supported.amount;

    /// <summary>
    /// The relative bonus comes first; the absolute one is read only if there is no relative one at
    /// all, not if that is 0.
    /// </summary>
    public float GetBonus(UiBuildingType type, int level) => (DataOf(type, level) is { } data ? data.bonus ?? data.absoluteBonus : null)?.value ?? 0;
    public int GetAbsolutePower(UiBuildingType type, int level) => DataOf(type, level)?.power ?? 0;
    /// <summary>
    /// Power of 1200 now and 1500 next gives 300; 0 if either level has no data.
    /// </summary>
    public int GetPowerIncrement(UiBuildingType type, int currentLevel) =>
        DataOf(type, currentLevel) is { } now && DataOf(type, currentLevel + 1) is { } next ? next.power - now.power : 0;

    /// <summary>
    /// Level 1 stands for the type in these three tests, so a building that gains production,
    /// storage or capacity only later does not count.
    /// </summary>
    public bool IsProductionBuilding(UiBuildingType type) => GetProducedResource(type, 1, 0) != UiResourceType.Invalid;
    public bool IsStorageBuilding(UiBuildingType type) => GetFirstStorageCapacityResourceType(type, 1) != UiResourceType.Invalid;
    public bool IsCapacityBuilding(UiBuildingType type) => GetCapacity(type, 1, ModificationMode.NoModification) > 0;

    /// <summary>
    /// Returns the first value found, in the order storage, production, capacity, and names its
    /// kind. With nothing found the name stays "" and the value 0.
    /// </summary>
    public double GetBuildingLevelModifierValue(UiBuildingType type, int currentLevel, out string name, OptionalOut<UiModifierSource>? boostSource = null)
    {
        name = "";
        if (DataOf(type, currentLevel) is not { } data) return 0;
        if (data.storeroom.Find(room => room.size != 0) is { } storeroom)
        {
            // The bare type, without the resource in front that GetStorageCapacityType adds.
            name = IMPROVEMENT_TYPE_STORAGECAPACITY;
            return Storage(storeroom, boostSource);
        }
        foreach (var production in data.production)
        {
            // The pattern binds output only when it is not 0, so a row that yields 0 after
            // modifiers is skipped and the next one is tried.
            if (Production(production, boostSource) is not (not 0 and var output)) continue;
            name = IMPROVEMENT_TYPE_PRODUCTIONPERHOUR;
            return output;
        }
        // Tests the bare capacity, before modifiers.
        if (data.capacity is not { capacity: not 0 } capacity) return 0;
        name = GetImprovementType(capacity.capacityType);
        return Capacity(capacity, boostSource);
    }

    /// <summary>Absolute bonuses do not count. Of several types the last one is meant.</summary>
    public UiBuildingType GetBuildingForBoostType(UiModifierTarget target) =>
        Enum.GetValues<UiBuildingType>().LastOrDefault(type => DataOf(type, 1)?.bonus?.modifierTarget == UiEnumHelper.Convert(target));

    /// <summary>
    /// Energy and stamina have recovery targets of their own; for other resources CityResources
    /// knows the target.
    /// </summary>
    double Production(Shr.Production production, OptionalOut<UiModifierSource>? boostSource)
    {
        var target = UiEnumHelper.Convert(production.resourceName) switch
        {
            UiResourceType.Energy => UiModifierTarget.EnergyRecoveryRatio,
            UiResourceType.Stamina => UiModifierTarget.StaminaRecoveryRate,
            var resource => CityResources.GetProductionModifierTargetByResource(resource),
        };
        // Only modified output is rounded down; without a target the bare number is returned as it
        // is.
        return target == UiModifierTarget.Invalid
            ? production.outputPerHour
            : GameRound.Down(ModifierData.ApplyModifiersDouble(production.outputPerHour, target, -1, boostSource));
    }

    int Storage(Shr.Storeroom room, OptionalOut<UiModifierSource>? boostSource) =>
        Modified(room.size, CityResources.GetCapacityModifierTargetByResource(UiEnumHelper.Convert(room.resourceName)), boostSource);

    /// <summary>
    /// Training and building capacities have no target, so both modes give the same number for
    /// them.
    /// </summary>
    int Capacity(Shr.Capacity capacity, OptionalOut<UiModifierSource>? boostSource) => Modified(capacity.capacity, capacity.capacityType switch
    {
        CapacityType_HEAL => UiModifierTarget.IncreaseHospitalCapacity,
        CapacityType_REINFORCEMENTS => UiModifierTarget.ReinforcementCapacity,
        _ => UiModifierTarget.Invalid,
    }, boostSource);

    /// <summary>
    /// Only marketplace and embassy support can be boosted. For a stronghold, say, the amount stays
    /// as the level has it.
    /// </summary>
    int Support(UiBuildingType type, int amount, OptionalOut<UiModifierSource>? boostSource) => Modified(amount, type switch
    {
        UiBuildingType.Marketplace => UiModifierTarget.TradeCapacity,
        UiBuildingType.Embassy => UiModifierTarget.AllianceHelpMax,
        _ => UiModifierTarget.Invalid,
    }, boostSource);

    /// <summary>
    /// Clamped before the cast, since a long that is too large would wrap: 3000000000 becomes
    /// 2147483647 and not a negative number. Invalid skips the modifiers and leaves boostSource as
    /// it was.
    /// </summary>
    int Modified(int value, UiModifierTarget target, OptionalOut<UiModifierSource>? boostSource) =>
        target == UiModifierTarget.Invalid ? value : (int)Math.Clamp(ModifierData.ApplyModifiersLong(value, target, boostSource), int.MinValue, int.MaxValue);
}
