/*
 * Reduces a set of restriction flags to a single banner by testing them in a fixed order: missing
 * palace level or building, highest level reached, busy builders, lacking resources, and a plain
 * lock for the rest. Several flags may be set at once, and the first match hides the others.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Picture, colour and second line of the banner that explains why a building cannot be upgraded.</summary>
static class RestrictionHints
{
    public static (string Icon, Color Meaning, string Hint) For(UiBuildingRestriction restriction, UiBuildingType type, int currentLevel)
    {
        if ((restriction & (PalaceLevelNotReached | BuildingRequirementNotReached)) != 0)
        {
            var buildings = UiView.Data.BuildingDataProvider;
            // The palace wins if both flags are set; the next requirement is looked up only
            // without it.
            var needed = restriction.HasFlag(PalaceLevelNotReached)
                ? UiBuildingType.Palace
                : buildings.GetNextUpgradeRequirement(type, currentLevel).buildingType;
            // Takes the highest level among the buildings of the needed type; 0 selects the text
            // for having none.
            int level = buildings.GetLevel(buildings.GetSlotIdWithHighestLevel(needed));
            return ("symbol/lock", Theme.Warning,
                level > 0 ? UiTextTools.Fill("base.buildings.hint_yours_has_level", level) : UiTextTools.Localize("base.buildings.hint_you_have_none"));
        }
        if (restriction.HasFlag(MaxLevelReached)) return ("symbol/check", Theme.Positive, "");
        if (restriction.HasFlag(TooManyTasksActive)) return ("symbol/m_time", Theme.Warning, UiTextTools.Localize("base.buildings.hint_builders"));
        return restriction.HasFlag(NotEnoughResources)
            ? ("symbol/warning", Theme.Negative, UiTextTools.Localize("base.buildings.hint_resources"))
            : ("symbol/lock", Theme.Warning, "");
    }
}
