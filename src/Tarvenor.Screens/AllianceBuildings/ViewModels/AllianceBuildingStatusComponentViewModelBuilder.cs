using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Names the state of a building.</summary>
public sealed class AllianceBuildingStatusComponentViewModelBuilder
    : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingStatusComponentViewModel>
{
    public override UiAllianceBuildingStatusComponentViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        new(uiState, UiTextTools.GetAllianceBuildingState(uiState));
}
