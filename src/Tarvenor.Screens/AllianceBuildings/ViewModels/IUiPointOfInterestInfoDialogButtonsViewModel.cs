namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The buttons on the card of a large place of the map.</summary>
public interface IUiPointOfInterestInfoDialogButtonsViewModel
{
    IReadOnlyList<UiButtonViewModel> ButtonViewModels { get; }
}
