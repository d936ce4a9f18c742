using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The state of a building in words.</summary>
public sealed record UiAllianceBuildingStatusComponentViewModel(AllianceBuildingUiState UiState, string Text);
