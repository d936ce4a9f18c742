/*
 * Turns the data types of buildings into text, as the second stage of a chain: `Read` hands over
 * what it does not know, and `ReadBuilding` passes what is left to `ReadTroop`. Many providers
 * fill `m_boostSource` while they are read; `OnUpdateView` clears it before the read and styles
 * the value from it afterwards, so a read must leave the right source there. An empty string
 * blanks the value, while null keeps the text that is shown.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Modifiers;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Values of buildings, identified by type and level or by slot.</summary>
public sealed partial class UiValue
{
    /// <summary>
    /// Scratch list shared by all widgets, so its content counts only right after the provider call
    /// in `ReadImprovement`.
    /// </summary>
    static readonly List<BuildingImprovement> s_buildingImprovements = [];

    /// <summary>
    /// Reused for each cost read; `GetCreationCost` writes its result into it.
    /// </summary>
    readonly Construction m_construction = new();
    /// <summary>The index among the improvements of a level.</summary>
    int m_buildingImprovementIndex;

    static IBuildingDataProvider Buildings => Data.BuildingDataProvider;

    /// <summary>
    /// The index must not be negative, because `ReadImprovement` checks only the upper end. One
    /// past the last improvement is allowed and finds none.
    /// </summary>
    public void SetBuildingImprovementIndex(int index)
    {
        if (index == m_buildingImprovementIndex) return;
        m_buildingImprovementIndex = index;
        NotifyDirty();
    }

    /// <summary>
    /// Sets all keys before the refresh, as their setters do not refresh by themselves, and then
    /// updates at once. With a slot of 1 or more, `BuildingLevel` shows the level of the building
    /// in that slot and not `targetLevel`.
    /// </summary>
    public static void SetBuildingValues(UiValue[] values, int targetLevel, UiBuildingType type, int slotId)
    {
        foreach (var value in values)
        {
            value.OptionalBuildingType = type;
            value.OptionalBuildingSlotId = slotId;
            value.OptionalBuildingLevel = targetLevel;
            value.NotifyDirty(delayedUpdate: false);
        }
    }

    string? ReadBuilding() => ReadBuilding(OptionalBuildingType, OptionalBuildingLevel, OptionalBuildingSlotId, OptionalResourceType);

    /// <summary>
    /// The keys that count depend on the case. Production and storage take type and level from the
    /// slot and ignore the ones passed in, while most others use type and level directly. Creation
    /// asks for the duration of level 1, but an upgrade asks for the next level, so level 4 gives
    /// the time to build level 5. The marketplace bonus is its trade fee, which comes from a call
    /// of its own. Cases that look up a level's bonus or support give an empty text if there is
    /// none.
    /// </summary>
    string? ReadBuilding(UiBuildingType type, int level, int slot, UiResourceType resource) => m_dataType switch
    {
        DataType.BuildingType => GetUppercase(GetBuildingName(type)),
        DataType.BuildingLevel => FormatResourceValue((long)ReadLevel(type, level, slot)),
        DataType.BuildingCreationCost => ReadCreationCost(type, level, resource),
        DataType.BuildingCreationDuration => Duration(Buildings.GetConstructionDurationInSecs(type, 1)),
        DataType.BuildingUpgradeDuration => Duration(Buildings.GetConstructionDurationInSecs(type, level + 1)),
        DataType.BuildingDestroyDuration => Duration(Buildings.GetDestructionDurationSecs(type, level)),

        DataType.BuildingAmount => FormatBuildingAmount(Buildings.GetCount(type), Buildings.GetMaxAmount(type)),
        DataType.BuildingCurrentAmount => FormatResourceValue((long)Buildings.GetCount(type)),
        DataType.BuildingMaxAmount => FormatResourceValue((long)Buildings.GetMaxAmount(type)),
        DataType.BuildingTasks => FormatBuildingTasksRestriction((uint)Buildings.GetNonIdleCount(), Data.BuildingProgressProvider.GetActiveQueueCount()),
        DataType.BuildRestrictionReason => GetBuildingRestrictionText(Data.BuildingRestrictionProvider.GetBuildRestriction(type, level), type, level),

        DataType.BuildingProductionPerHour => FormatResourceValuePerHour(
            Buildings.GetProductionPerHour(Buildings.GetType(slot), Buildings.GetLevel(slot), resource, ModificationMode.ApplyModifiers, m_boostSource)),
        DataType.BuildingStorage => FormatResourceValue(
            (long)Buildings.GetStorageCapacity(Buildings.GetType(slot), Buildings.GetLevel(slot), resource, ModificationMode.ApplyModifiers, m_boostSource)),
        DataType.BuildingProtectedStorage => FormatResourceValue((long)Buildings.GetProtectedStorageAmount(resource, m_boostSource)),
        DataType.HospitalTotalCapacity => BoostedBy(UiModifierTarget.IncreaseHospitalCapacity, FormatResourceValue((long)Buildings.GetTotalHospitalCapacity())),
        DataType.BuildingPowerIncrement => FormatResourceValue((long)Buildings.GetPowerIncrement(type, level)),

        DataType.BuildingImprovementType => GetBuildingImprovementType(ReadImprovement(type, level)?.type ?? ""),
        DataType.BuildingImprovementValue => ReadImprovementValue(type, level),
        DataType.BuildingModifierType => ReadModifierType(type, level),
        DataType.BuildingModifierValue => AmountOrShare((float)Buildings.GetBuildingLevelModifierValue(type, level, out _, m_boostSource)),

        DataType.BuildingBonusType => GetBuildingBonusInfo(Data.StartupDataModel.GetBonusType(type)),
        DataType.BuildingBonusImproveValue =>
            Buildings.GetBuildingLevelBonusType(type, level, out var target, out float more, m_boostSource) ? Bonus(type, target, more) : "",
        DataType.BuildingBonusValue => type == UiBuildingType.Marketplace
            ? Share(Buildings.GetTradeFeePercent(m_boostSource), UiValueForcePrefixType.None)
            : Bonus(type, Data.StartupDataModel.GetBonusType(type), Buildings.GetBonus(type, level)),
        DataType.BuildingTotalBonusValue => Share(Buildings.GetBuildingTotalBonusValue(type), UiValueForcePrefixType.None),

        DataType.BuildingSupportType => GetBuildingSupportType(Data.StartupDataModel.GetSupportedType(type)),
        DataType.BuildingSupportAmount => FormatResourceValue((long)Buildings.GetSupportAmount(type, level, ModificationMode.ApplyModifiers, m_boostSource)),
        DataType.BuildingSupportImproveAmount =>
            Buildings.GetBuildingLevelSupportedType(type, level, out var supported, out int amount, m_boostSource) ? Support(supported, amount) : "",
        DataType.BuildingTotalSupportAmount =>
            Support(Data.StartupDataModel.GetSupportedType(type),
                Buildings.GetBuildingTotalSupportAmount(type, ModificationMode.ApplyModifiers, m_boostSource)),
        _ => ReadTroop(),
    };

    /// <summary>The level of the building in the slot, else of the mandatory building, else the one that was set.</summary>
    static int ReadLevel(UiBuildingType type, int level, int slot)
    {
        // Slot 0, the default of the key, means that no slot was chosen.
        if (slot >= 1) return Buildings.GetLevel(slot);
        // Only a mandatory building has a current level that can be found by its type alone.
        // `Invalid` is ruled out first, so the provider is not asked about it.
        return type != UiBuildingType.Invalid && Buildings.IsMandatoryBuilding(type) ? Buildings.GetCurrentMandatoryBuildingLevel(type) : level;
    }

    string ReadCreationCost(UiBuildingType type, int level, UiResourceType resource)
    {
        // Must run before the next line, which reads the cost from the object filled here. The
        // cost shown and reported is the one after modifiers.
        Buildings.GetCreationCost(type, level, m_construction);
        return Cost(resource, m_construction.GetModifiedCost(resource));
    }

    BuildingImprovement? ReadImprovement(UiBuildingType type, int level)
    {
        Buildings.GetBuildingLevelImprovementTypes(type, level, s_buildingImprovements);
        // A level may have fewer improvements than the index asks for, for example one improvement
        // and index 1; the result is then null, which the callers handle.
        return m_buildingImprovementIndex < s_buildingImprovements.Count ? s_buildingImprovements[m_buildingImprovementIndex] : null;
    }

    string? ReadImprovementValue(UiBuildingType type, int level)
    {
        if (ReadImprovement(type, level) is not { } improvement) return null;
        // The improvement carries its own boost source. Without this copy the source would stay
        // `Invalid`, as set before the read, and the value would not be styled as boosted.
        m_boostSource.Result = improvement.boostSource;
        return AmountOrShare((float)improvement.value);
    }

    static string ReadModifierType(UiBuildingType type, int level)
    {
        // Called for the name it gives out; the returned value is not needed here.
        Buildings.GetBuildingLevelModifierValue(type, level, out string name);
        return GetBuildingImprovementType(name);
    }

    /// <summary>
    /// A teleport distance is a length on the map and gets its unit; other kinds of support are
    /// plain amounts.
    /// </summary>
    static string Support(UiSupportedType type, int amount) =>
        type == UiSupportedType.TELEPORT_DISTANCE ? FormatMapDistance(amount, withPostfix: true) : FormatResourceValue((long)amount);
    static string Duration(long seconds) => FormatRemainingTime(seconds, twoParts: true);

    /// <summary>The trade fee shows what remains of it, so it has no sign.</summary>
    string Bonus(UiBuildingType type, UiModifierTarget target, float value)
    {
        // Tested first, so that a trade fee is shown as a share even if the building has only
        // absolute bonuses.
        if (target == UiModifierTarget.TradeFee) return Share(value, UiValueForcePrefixType.NoPrefix);
        // An absolute bonus is formatted as it is. Any other is a fraction, so 0.15 becomes 15
        // percent, with a sign that depends on the target and the value.
        return Data.StartupDataModel.HasAbsoluteBonusOnly(type)
            ? FormatModifierTargetAbsoluteBonus(value, target, shortFormat: false)
            : Share(value, GetPrefixForModifier(value, target));
    }

    /// <summary>
    /// Takes a fraction: 0.125 is shown as 12.5 percent. A prefix set on the widget wins over
    /// `sign`, which counts only while the widget's setting is `None`.
    /// </summary>
    string Share(float value, UiValueForcePrefixType sign) =>
        FormatPercent(value * 100, 2, m_forcedValuePrefix != UiValueForcePrefixType.None ? m_forcedValuePrefix : sign, fixDigits: false);

    /// <summary>Values below 1 are fractions.</summary>
    string AmountOrShare(float value) => value switch
    {
        >= 1 => FormatResourceValue(value, 2),
        > 0 => FormatPercent(value * 100, 2, m_forcedValuePrefix, fixDigits: false),
        _ => "",
    };
}
