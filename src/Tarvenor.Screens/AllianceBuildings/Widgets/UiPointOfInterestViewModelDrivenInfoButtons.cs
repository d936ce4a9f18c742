using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>Shows the buttons of a view model. View models for which there is no button are left out.</summary>
public sealed class UiPointOfInterestViewModelDrivenInfoButtons : Component
{
    [Authored] public UiButton[] m_actionButtons = [];

    public void UpdateByViewModel(IUiPointOfInterestInfoDialogButtonsViewModel viewModel)
    {
        for (int i = 0; i < m_actionButtons.Length; i++)
            m_actionButtons[i].Show(i < viewModel.ButtonViewModels.Count ? viewModel.ButtonViewModels[i] : UiButtonViewModel.Hidden);
    }
}
