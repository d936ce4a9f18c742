/*
 * Compares two pieces in a chain of steps, where a later step counts only if the earlier ones tie,
 * down to the localized name. The list also uses its IsLocked for the cells, so order and display
 * follow one rule. GuardianLevel must be set before sorting.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Sorts the pieces that a guardian may wear: unbound ones first, then those that his level allows, then the rarest and highest ones.</summary>
sealed class GuardianGearComparer(IGuardianGearDataProvider gear) : IComparer<GuardianGear>
{
    public int GuardianLevel { get; set; }

    public int Compare(GuardianGear? x, GuardianGear? y)
    {
        // False sorts before true, so a null goes last and two nulls are equal.
        if (x == null || y == null) return (x == null).CompareTo(y == null);
        int order = (x.GuardianId != 0).CompareTo(y.GuardianId != 0);
        if (order != 0) return order;
        // The list removes pieces without a definition before it sorts, so its own sort does not
        // end here.
        if (gear.GetGuardianGearDefinition(x.DefinitionId) is not { } first || gear.GetGuardianGearDefinition(y.DefinitionId) is not { } second) return 0;
        order = IsLocked(first).CompareTo(IsLocked(second));
        if (order == 0) order = GuardianGearDefinitionData.CompareByRarityDescend(first, second);
        if (order == 0) order = GuardianGearDefinitionData.CompareByTier(first, second);
        return order != 0 ? order : StringComparer.CurrentCulture.Compare(
            UiTextTools.GetGuardianGearName(first.GroupId), UiTextTools.GetGuardianGearName(second.GroupId));
    }

    /// <summary>
    /// A piece for level 10 is locked at level 9 and free at level 10.
    /// </summary>
    public bool IsLocked(GuardianGearDefinitionData plan) => GuardianLevel < gear.GetLevelToWear(plan);
}
