/*
 * Shows the name, icon and text of a view model. UpdateByViewModel stores the view model and fills
 * in the parts, and if the view model asks for it, UpdateContent renews the text each second. Name
 * and icon change only with a new view model.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>One more value of a building, such as its troops.</summary>
public sealed class UiAllianceBuildingViewModelDrivenAdditionalInfo : UiServerDrivenView
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_text;
    [Authored] public Text? m_nameText;
    [Authored] public bool m_showShortInfo;

    UiAllianceBuildingAdditionalInfoViewModel m_viewModel = UiAllianceBuildingAdditionalInfoViewModel.Hidden;

    public void UpdateByViewModel(UiAllianceBuildingAdditionalInfoViewModel viewModel)
    {
        m_viewModel = viewModel;
        SceneObject.SetActive(viewModel.IsVisible);
        UpdateEventType(viewModel.ShouldUpdateEverySecond ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        if (!viewModel.IsVisible) return;
        // The name text is optional; without one the name is skipped.
        m_nameText?.Value = viewModel.InfoName;
        m_icon.ShowKind(viewModel.IconDataType);
        ShowText();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ShowText();
    }

    /// <summary>
    /// Both texts are functions, so the stored view model can give a new value at each call.
    /// </summary>
    void ShowText() => m_text.Value = m_showShortInfo ? m_viewModel.ShortText() : m_viewModel.Text();
}
