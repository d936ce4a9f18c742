using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>Why a building cannot be used yet, or what to do next, with at most one button.</summary>
public sealed class UiAllianceBuildingViewModelDrivenMainDialogBottomComponent : Component
{
    [Authored] public Text m_hintText;
    [Authored] public UiButton m_actionButton;

    public void UpdateByViewModel(UiAllianceBuildingMainDialogBottomActionViewModel viewModel)
    {
        SceneObject.SetActive(viewModel.IsVisible);
        m_hintText.Value = viewModel.HintText;
        m_actionButton.Show(viewModel.Button);
    }
}
