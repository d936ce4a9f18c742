namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <param name="HintText">Empty for none.</param>
public sealed record UiAllianceBuildingOverviewSlotHint(string HintText);
