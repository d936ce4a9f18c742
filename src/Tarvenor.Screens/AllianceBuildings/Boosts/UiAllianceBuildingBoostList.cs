/*
 * Connects the generic list to its rows: each entry fills itself from its own view model.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>The bonuses of one kind.</summary>
public sealed class UiAllianceBuildingBoostList : UiSimpleListBase<UiBoostEntry, BoostEntryViewModel>
{
    protected override void SetValues(UiBoostEntry entry, BoostEntryViewModel item) => entry.UpdateByViewModel(item);
}
