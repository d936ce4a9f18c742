using Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Gives the screens what makes their view models.</summary>
public sealed class AllianceBuildingsViewModelProvider
{
    [Inject] public AllianceBuildingProgressViewModelBuilder ProgressViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingStatusComponentViewModelBuilder StatusComponentViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingAdditionalInfoViewModelBuilder AdditionalInfoViewModelBuilder { get; set; }
    [Inject] public UiAllianceBuildingMainDialogBottomActionViewModelBuilder MainDialogBottomActionViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingOverviewButtonViewModelBuilder OverviewButtonViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingOverviewSlotHintViewModelBuilder OverviewHintViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingBoostEntryModelBuilder AllianceBuildingBoostEntryModelBuilder { get; set; }
    [Inject] public UiAllianceBuildingInfoDialogButtonsBuilder InfoDialogButtonsBuilder { get; set; }
    [Inject] public AllianceBuildingInfoDialogHintViewModelBuilder InfoDialogHintViewModelBuilder { get; set; }
    [Inject] public AllianceBuildingTimerComponentViewModelBuilder TimerComponentViewModelBuilder { get; set; }
}
