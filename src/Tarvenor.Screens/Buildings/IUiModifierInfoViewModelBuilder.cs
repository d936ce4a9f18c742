namespace Tarvenor.Ui.Screens.Buildings;

/// Puts together what the levels of a building bring.
public interface IUiModifierInfoViewModelBuilder
{
    UiModifierListDialogViewModel GetViewModel();
}
