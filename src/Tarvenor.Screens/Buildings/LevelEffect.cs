/*
 * Turns provider data about a building into rows of ready formatted text, one record per effect.
 * Collect compares a level with the next one, while CollectPresent describes one level alone; both
 * clear the caller's list and refill it. The static fields are shared scratch objects: Collect has
 * the provider fill s_improvements, and provider calls report the source of a boost in s_boost. A
 * row must therefore read s_boost.Result after its own provider call and before the next use of
 * Boosts, and two collections must not overlap.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>One effect of a building, with its present value and that of the next level. `Next` is empty if the value stays the same.</summary>
/// <param name="Boost">The source of the value's boost; `Invalid` without one.</param>
readonly record struct LevelEffect(string Icon, string Name, string Now, string Next, UiModifierSource Boost = UiModifierSource.Invalid)
{
    static readonly List<BuildingImprovement> s_improvements = [];
    static readonly OptionalOut<UiModifierSource> s_boost = new();

    /// <summary>
    /// Each read resets the one shared object before handing it out, so a call that reports no
    /// source leaves Invalid and not the source of the row before.
    /// </summary>
    static OptionalOut<UiModifierSource> Boosts
    {
        get
        {
            s_boost.Result = UiModifierSource.Invalid;
            return s_boost;
        }
    }

    /// <summary>Lists the effects that the next level changes, the most important ones first.</summary>
    public static void Collect(List<LevelEffect> effects, IBuildingDataProvider buildings, UiBuildingType type, int level)
    {
        // Caps the palace rows. PalaceUnlocks.At sorts by the earlier amount, so if four types
        // gain, the one with the highest earlier amount is dropped.
        const int unlocks = 3;
        effects.Clear();
        if (type == UiBuildingType.Palace)
        {
            string word = UiTextTools.Localize("base.buildingmodifierlist.effectheadline_2_Palace");
            // The palace level being reached is level + 1. A type that goes from 2 to 4 allowed
            // buildings gives "+2", and Next stays empty because the text is already a difference.
            foreach (var (other, before, now) in PalaceUnlocks.At(buildings, level + 1).Take(unlocks))
                effects.Add(new($"building/{other}", UiTextTools.Label(word, UiTextTools.GetBuildingName(other)), $"+{Amount(now - before)}", ""));
        }
        buildings.GetBuildingLevelImprovementTypes(type, level, s_improvements);
        // The resource is asked for at level + 1, so the picture of a production row follows the
        // coming level.
        foreach (var improvement in s_improvements) effects.Add(Of(improvement, buildings.GetProducedResource(type, level + 1, 0)));
        if (buildings.GetBuildingLevelSupportedType(type, level, out var supported, out int more))
        {
            // Runs as its own statement so that s_boost holds the source by the time the row is
            // built. The provider's last out value is an increase: 500 now and 100 more shows 500
            // and 600.
            int present = buildings.GetSupportAmount(type, level, ModificationMode.ApplyModifiers, Boosts);
            effects.Add(
                new("symbol/m_totalTroopAmount", UiTextTools.GetBuildingSupportType(supported), Amount(present), Amount(present + more), s_boost.Result));
        }
        // The amount is discarded because Bonus works out the text for both levels itself,
        // including the separate rule for the trade fee.
        if (buildings.GetBuildingLevelBonusType(type, level, out var target, out _))
            effects.Add(new(IconOf(target), UiTextTools.GetBuildingBonusInfo(target),
                Bonus(buildings, type, target, level), Bonus(buildings, type, target, level + 1)));
        if (buildings.GetPowerIncrement(type, level) != 0)
            effects.Add(new("symbol/power", UiTextTools.Localize("base.label.power"), Amount(buildings.GetAbsolutePower(type, level)),
                Amount(buildings.GetAbsolutePower(type, level + 1))));
    }

    /// <summary>Lists the effects of a level.</summary>
    public static void CollectPresent(List<LevelEffect> effects, IBuildingDataProvider buildings, UiBuildingType type, int level)
    {
        effects.Clear();
        foreach (var resource in Enum.GetValues<UiResourceType>())
        {
            // The pattern both tests the amount and names it, so a resource without output gets no
            // row. This row has to be added before the storage check below, whose use of Boosts
            // resets the source.
            if (buildings.GetProductionPerHour(type, level, resource, ModificationMode.ApplyModifiers, Boosts) is > 0 and var output)
                effects.Add(new(Art.Of(resource), UiTextTools.GetBuildingImprovementType(BuildingDataProvider.IMPROVEMENT_TYPE_PRODUCTIONPERHOUR),
                    Amount(output), "", s_boost.Result));
            if (buildings.GetStorageCapacity(type, level, resource, ModificationMode.ApplyModifiers, Boosts) is > 0 and var room)
                effects.Add(new(Art.Of(resource), UiTextTools.GetBuildingImprovementType(buildings.GetStorageCapacityType(resource)),
                    Amount(room), "", s_boost.Result));
        }
        // Fallback for buildings that neither produce nor store. It relies on running before the
        // support, bonus and power rows, which would make the count nonzero.
        if (effects.Count == 0 && buildings.GetBuildingLevelModifierValue(type, level, out string name, Boosts) is > 0 and var main)
            effects.Add(new("symbol/m_buildamount", UiTextTools.GetBuildingImprovementType(name), Amount(main), "", s_boost.Result));
        // Arguments are evaluated from left to right, so GetSupportAmount has filled s_boost
        // before the last argument reads it.
        if (UiView.Data.StartupDataModel.GetSupportedType(type) is not UiSupportedType.INVALID and var supported)
            effects.Add(new("symbol/m_totalTroopAmount", UiTextTools.GetBuildingSupportType(supported),
                Amount(buildings.GetSupportAmount(type, level, ModificationMode.ApplyModifiers, Boosts)), "", s_boost.Result));
        if (UiView.Data.StartupDataModel.GetBonusType(type) is not UiModifierTarget.Invalid and var target)
            effects.Add(new(IconOf(target), UiTextTools.GetBuildingBonusInfo(target), Bonus(buildings, type, target, level), ""));
        // Added without a condition, so the list is not empty after this method.
        effects.Add(new("symbol/power", UiTextTools.Localize("base.label.power"), Amount(buildings.GetAbsolutePower(type, level)), ""));
    }

    static LevelEffect Of(BuildingImprovement improvement, UiResourceType produced)
    {
        string name = UiTextTools.GetBuildingImprovementType(improvement.type);
        // An increase of 0 marks an effect without an amount, which shows as a name with a star.
        // Otherwise value is added to now: 100 and 20 show as 100 and 120.
        if (improvement.value == 0) return new("symbol/star", name, "", "");
        if (improvement.type == BuildingDataProvider.IMPROVEMENT_TYPE_PRODUCTIONPERHOUR)
            return new(Art.Of(produced), name, Amount(improvement.now), Amount(improvement.now + improvement.value), improvement.boostSource);
        return new("symbol/m_buildamount", name, Amount(improvement.now), Amount(improvement.now + improvement.value), improvement.boostSource);
    }

    /// <summary>
    /// Builds the picture's path from the converted enum's name: ModifierTarget_X becomes
    /// modifier/MODIFIER_X.
    /// </summary>
    static string IconOf(UiModifierTarget target) =>
        $"modifier/{UiEnumHelper.Convert(target).ToString().Replace("ModifierTarget_", "MODIFIER_", StringComparison.Ordinal)}";
    /// <summary>
    /// The cast cuts the fraction off instead of rounding, so 12.9 is formatted as 12.
    /// </summary>
    static string Amount(double value) => UiTextTools.FormatResourceValue((long)value);

    /// <summary>A higher marketplace takes a smaller fee.</summary>
    public static string Bonus(IBuildingDataProvider buildings, UiBuildingType type, UiModifierTarget target, int level) => target == UiModifierTarget.TradeFee
        ? UiTextTools.FormatPercent(buildings.GetTradeFeePercent(level) * 100, 2, UiTextTools.UiValueForcePrefixType.NoPrefix, fixDigits: false)
        : UiTextTools.FormatPercent(buildings.GetBonus(type, level) * 100, 2, UiTextTools.UiValueForcePrefixType.Positive, fixDigits: false);
}
