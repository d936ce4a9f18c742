using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// The bonuses of one kind.
public sealed class UiAllianceBuildingBoostList : UiSimpleListBase<UiBoostEntry, BoostEntryViewModel>
{
    protected override void SetValues(UiBoostEntry entry, BoostEntryViewModel item) => entry.UpdateByViewModel(item);
}
