namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// The buttons from top to bottom.
public sealed record UiPointOfInterestInfoDialogButtonsViewModel(params IReadOnlyList<UiButtonViewModel> ButtonViewModels)
    : IUiPointOfInterestInfoDialogButtonsViewModel;
