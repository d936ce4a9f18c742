namespace Tarvenor.Ui.Screens.Buildings;

/// Builds the view model of a building's level table.
public interface IUiModifierInfoViewModelBuilder
{
    UiModifierListDialogViewModel GetViewModel();
}
