using Tarvenor.Model.AllianceBuildings;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Tells how long work on a building takes yet. Only members of its alliance see how long they build;
/// everybody sees how long it still stands.</summary>
public sealed class AllianceBuildingTimerComponentViewModelBuilder : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingTimerComponentViewModel>
{
    public override UiAllianceBuildingTimerComponentViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        new(IsVisible(building, uiState) ? () => Data.AllianceBuildingsDataProvider.GetConstructionPointsRemainingSecs(building.Info) : null);

    bool IsVisible(AllianceBuildingFullData building, AllianceBuildingUiState uiState) => uiState switch
    {
        Constructing or Repairing => Data.PlayerDataProvider.IsAllied(building.Info?.AllianceId ?? -1),
        DestructingState => true,
        _ => false,
    };
}
