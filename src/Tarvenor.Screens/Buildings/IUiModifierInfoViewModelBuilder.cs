namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the view model of a building's level table.</summary>
public interface IUiModifierInfoViewModelBuilder
{
    UiModifierListDialogViewModel GetViewModel();
}
