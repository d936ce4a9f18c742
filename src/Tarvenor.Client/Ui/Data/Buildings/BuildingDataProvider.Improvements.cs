/*
 * Works out what a building gains from one level to the next, as a list of improvements, a bonus
 * or a supported amount. The methods read the rows of the current and the next level through
 * DataOf and give false when the next one is missing, as at the highest level. Values are compared
 * after modifiers. Two helper objects, m_boostSource and m_tradeFeeModifierExtension, are reused
 * between calls, so they have to be set right before they are read.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.CapacityType;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What the next level of a building makes better.</summary>
public sealed partial class BuildingDataProvider
{
    public const string IMPROVEMENT_TYPE_STORAGECAPACITY = "StorageCapacity";
    public const string IMPROVEMENT_TYPE_PRODUCTIONPERHOUR = "ProductionPerHour";
    public const string IMPROVEMENT_TYPE_HEALINGCAPACITY = "HealingCapacity";
    public const string IMPROVEMENT_TYPE_TRAININGCAPACITY = "TrainingCapacity";
    public const string IMPROVEMENT_TYPE_BUILDCAPACITY = "BuildCapacity";
    public const string IMPROVEMENT_TYPE_REINFORCEMENTCAPACITY = "ReinforcementCapacity";
    public const string IMPROVEMENT_TYPE_SANCTUARYUPGRADE = "SanctuaryImprovement";

    /// <summary>
    /// Filled while the next level's value is computed, and read by Add straight after. It holds
    /// the last result only, so do not keep a reference to it.
    /// </summary>
    readonly OptionalOut<UiModifierSource> m_boostSource = new();
    readonly TradeFeeModifierExtension m_tradeFeeModifierExtension = new();

    /// <summary>
    /// Puts the resource's string value in front, so that a building which stores two resources
    /// gets two distinct types.
    /// </summary>
    public string GetStorageCapacityType(UiResourceType resource) =>
        EnumValuesCache.Instance.GetStringValue<UiResourceType>((int)resource) + IMPROVEMENT_TYPE_STORAGECAPACITY;
    public string GetImprovementTypeSanctuary() => IMPROVEMENT_TYPE_SANCTUARYUPGRADE;

    public bool GetBuildingLevelImprovementTypes(UiBuildingType type, int currentLevel, List<BuildingImprovement> improvements)
    {
        improvements.Clear();
        // Values without a modifier target do not write to it, so without this reset a source from
        // an earlier call would show up.
        m_boostSource.Result = UiModifierSource.Invalid;
        if (DataOf(type, currentLevel) is not { } now || DataOf(type, currentLevel + 1) is not { } next) return false;
        // Goes by the next level's rooms; a resource that this level does not store yet starts
        // from 0. The current value is computed without the box, so the source belongs to the next
        // level.
        foreach (var room in next.storeroom)
        {
            var resource = UiEnumHelper.Convert(room.resourceName);
            Add(improvements, GetStorageCapacityType(resource), GetStorageCapacity(type, currentLevel, resource, ModificationMode.ApplyModifiers),
                Storage(room, m_boostSource));
        }
        // The first kind with a change wins: storage, then production, then the rest. A building
        // that gains both shows only storage.
        if (improvements.Count > 0) return true;
        foreach (var production in next.production)
        {
            var resource = UiEnumHelper.Convert(production.resourceName);
            Add(improvements, IMPROVEMENT_TYPE_PRODUCTIONPERHOUR, GetProductionPerHour(type, currentLevel, resource, ModificationMode.ApplyModifiers),
                Production(production, m_boostSource));
        }
        if (improvements.Count > 0) return true;
        // Raw capacities decide whether this branch is taken; equal ones fall through to the
        // additional values and then to the sanctuary. Those two have no number to show and report
        // 0.
        if (now.capacity is { } room1 && next.capacity is { } room2 && room1.capacity != room2.capacity)
            Add(improvements, GetImprovementType(room2.capacityType), Capacity(room1, null), Capacity(room2, m_boostSource));
        else if (now.additional is { } old && next.additional is { } more && old.additionalValue != more.additionalValue)
            improvements.Add(new(GetAdditionalType(old.additionalValue, more.additionalValue), 0));
        else if (type == UiBuildingType.Sanctuary) improvements.Add(new(IMPROVEMENT_TYPE_SANCTUARYUPGRADE, 0));
        return improvements.Count > 0;
    }

    public bool GetBuildingLevelBonusType(UiBuildingType type, int currentLevel, out UiModifierTarget target,
        out float value, OptionalOut<UiModifierSource>? boostSource = null)
    {
        (target, value) = (UiModifierTarget.Invalid, 0);
        // The absolute bonus is tried only if the first gives nothing. A failed try may already
        // have written target and value, so use them only on true.
        return DataOf(type, currentLevel) is { } now && DataOf(type, currentLevel + 1) is { } next
            && (ReadBonus(now.bonus, next.bonus, ref target, ref value, boostSource)
                || ReadBonus(now.absoluteBonus, next.absoluteBonus, ref target, ref value, boostSource));
    }

    public bool GetBuildingLevelSupportedType(UiBuildingType type, int currentLevel, out UiSupportedType supportedType,
        out int value, OptionalOut<UiModifierSource>? boostSource = null)
    {
        (supportedType, value) = (UiSupportedType.INVALID, 0);
        if (DataOf(type, currentLevel) is not { } now || DataOf(type, currentLevel + 1)?.supported is not { } next) return false;
        supportedType = UiEnumHelper.Convert(next.supportedType);
        // Support of 5 now and 8 next gives 3; without support at this level the whole 8 is the
        // gain. A loss also returns true, only no change is false.
        value = Support(type, next.amount, boostSource) - (now.supported == null ? 0 : Support(type, now.supported.amount, null));
        return value != 0;
    }

    public float GetTradeFeePercent(OptionalOut<UiModifierSource>? boostSource = null) =>
        (float)Math.Max(0, ModifierData.ApplyModifiersDouble(StartupData.GetTradeBaseFeePercent(), UiModifierTarget.TradeFee, -1, boostSource));

    /// <summary>
    /// The fee that a marketplace of this level would give, while the overload above takes the
    /// modifiers as they are now.
    /// </summary>
    public float GetTradeFeePercent(int level, OptionalOut<UiModifierSource>? boostSource = null) =>
        GetTradeFeeWithBonus(GetBonus(UiBuildingType.Marketplace, level), boostSource);

    /// <summary>
    /// From 100 to 120 this adds a gain of 20 together with the old value 100; equal values add
    /// nothing, which lets the caller go on to the next kind.
    /// </summary>
    void Add(List<BuildingImprovement> improvements, string type, double now, double next)
    {
        if (now != next) improvements.Add(new(type, next - now, m_boostSource.Result, now));
    }

    bool ReadBonus(Shr.Bonus? now, Shr.Bonus? next, ref UiModifierTarget target, ref float value, OptionalOut<UiModifierSource>? boostSource)
    {
        if (next == null) return false;
        target = UiEnumHelper.Convert(next.modifierTarget);
        value = next.value - (now?.value ?? 0);
        // Other bonuses yield the difference and need it above 0: 5 to 8 gives 3. For the trade
        // fee the value becomes the whole fee at the next level instead, and that always counts.
        if (target != UiModifierTarget.TradeFee) return value > 0;
        value = GetTradeFeeWithBonus(next.value, boostSource);
        return true;
    }

    float GetTradeFeeWithBonus(float bonus, OptionalOut<UiModifierSource>? boostSource)
    {
        // Negated because the bonus lowers the fee. The extension is shared, so it must be set
        // before each use or the bonus of the last level asked for would apply.
        m_tradeFeeModifierExtension.SetBonusValue(FeatureFlagDataProvider.IsTradeFeeInPercentage(), -bonus);
        return (float)Math.Max(0,
            ModifierData.ApplyModifiersDouble(StartupData.GetTradeBaseFeePercent(), UiModifierTarget.TradeFee, -1, boostSource, m_tradeFeeModifierExtension));
    }

    /// <summary>"additional_c_d" for a level that knows c and d besides a and b.</summary>
    static string GetAdditionalType(string now, string next) => string.Join('_', next.Split(';').Except(now.Split(';')).Prepend("additional"));

    /// <summary>
    /// A capacity type without a name here gives "".
    /// </summary>
    static string GetImprovementType(Shr.CapacityType type) => type switch
    {
        CapacityType_HEAL => IMPROVEMENT_TYPE_HEALINGCAPACITY,
        CapacityType_TRAIN => IMPROVEMENT_TYPE_TRAININGCAPACITY,
        CapacityType_BUILD => IMPROVEMENT_TYPE_BUILDCAPACITY,
        CapacityType_REINFORCEMENTS => IMPROVEMENT_TYPE_REINFORCEMENTCAPACITY,
        _ => "",
    };
}
