using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// The state of a building in words.
public sealed record UiAllianceBuildingStatusComponentViewModel(AllianceBuildingUiState UiState, string Text);
