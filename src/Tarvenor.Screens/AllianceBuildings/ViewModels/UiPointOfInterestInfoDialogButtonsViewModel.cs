namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The buttons from top to bottom.</summary>
public sealed record UiPointOfInterestInfoDialogButtonsViewModel(params IReadOnlyList<UiButtonViewModel> ButtonViewModels)
    : IUiPointOfInterestInfoDialogButtonsViewModel;
