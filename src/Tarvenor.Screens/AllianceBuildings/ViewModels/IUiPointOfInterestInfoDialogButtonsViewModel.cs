namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// The buttons on the card of a large place of the map.
public interface IUiPointOfInterestInfoDialogButtonsViewModel
{
    IReadOnlyList<UiButtonViewModel> ButtonViewModels { get; }
}
