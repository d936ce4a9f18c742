/*
 * Copies a building's state and its wording from a view model; the icon is chosen by the state,
 * while the text comes ready to show.
 */
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>The icon and name of a building's state.</summary>
public sealed class UiAllianceBuildingViewModelDrivenStatusComponent : Component
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_text;

    public void UpdateByViewModel(UiAllianceBuildingStatusComponentViewModel viewModel)
    {
        m_icon.Set(viewModel.UiState);
        m_text.Value = viewModel.Text;
    }
}
