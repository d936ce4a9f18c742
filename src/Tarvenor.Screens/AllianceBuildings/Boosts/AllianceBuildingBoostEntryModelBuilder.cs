/*
 * Turns a building's data into two lists of bonus view models, global and territory. GetViewModel
 * calls GetModifiers once per type, which calls GetModifier for each index. Everything is read
 * from the data provider on each call, so the lists have to be built again after a change.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>Lists the bonuses of a building, also those of its higher levels.</summary>
public sealed class AllianceBuildingBoostEntryModelBuilder : AbstractAllianceBuildingViewModelProvider<BoostListViewModel>
{
    IAllianceBuildingsDataProvider Buildings => Data.AllianceBuildingsDataProvider;

    public override BoostListViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        new(GetModifiers(building, AllianceBuildingModifierType.Global), GetModifiers(building, AllianceBuildingModifierType.Territory));

    List<BoostEntryViewModel> GetModifiers(AllianceBuildingFullData building, AllianceBuildingModifierType type)
    {
        // Counts at the highest level, not the current one, so that bonuses still to be unlocked
        // are listed too.
        int count = Buildings.GetGlobalModifierAmount(type, building.Type, Buildings.GetBuildingLevelCount(building.Type));
        return [.. Enumerable.Range(0, count).Select(index => GetModifier(building, type, index))];
    }

    /// <summary>The bonus as the building has it now, or as it will have it first.</summary>
    BoostEntryViewModel GetModifier(AllianceBuildingFullData building, AllianceBuildingModifierType type, int index)
    {
        // Starts at the current level, capped at the highest, and climbs until the bonus exists.
        // At level 2 of 5, a bonus that first appears at level 4 gives 2, 3, 4 and is locked by
        // level. One that exists at level 2 stays at 2 and is not. The cap also ends the search if
        // no level has the bonus.
        int current = Buildings.GetBuildingLevel(building), highest = Buildings.GetBuildingLevelCount(building.Type), unlockLevel = Math.Min(current, highest);
        while (unlockLevel < highest && !Buildings.HasGlobalModifier(type, building.Type, unlockLevel, index)) unlockLevel++;
        Buildings.GetGlobalModifier(type, building.Type, unlockLevel, index, out _, out float relative, out var wireTarget);
        var target = UiEnumHelper.Convert(wireTarget);
        // IsLocked is the wider flag: an invaded or inactive building locks all its bonuses, but
        // IsLockedByLevel stays false if the level suffices.
        return new()
        {
            Value = UiTextTools.FormatModifierTargetRelativeBonus(relative, target),
            Text = UiTextTools.GetModifierTargetName(target),
            Modifier = target,
            UnlockLevel = unlockLevel,
            IsLockedByLevel = current < unlockLevel,
            IsLocked = current < unlockLevel || !Buildings.IsBuildingActive(building.BuildingId) || Buildings.IsInvaded(building.BuildingId),
            ModifierType = type,
        };
    }
}
