/*
 * Drives a generic progress bar from a view model. UpdateByViewModel sets mode, value type,
 * maximum, colour and icon, then UpdateProgress sets the amount; on the updates each second only
 * that last step repeats. The remaining amount is a function, so the same view model can yield a
 * new value each time.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>How far a building is. The bar moves by itself while somebody works.</summary>
public sealed class UiAllianceBuildingViewModelDrivenProgressbar : UiServerDrivenView
{
    [Authored] public UiGenericProgressBar m_progressBar;

    UiAllianceBuildingProgressViewModel m_viewModel = UiAllianceBuildingProgressViewModel.Hidden;

    public void UpdateByViewModel(UiAllianceBuildingProgressViewModel viewModel)
    {
        m_viewModel = viewModel;
        SceneObject.SetActive(viewModel.IsVisible);
        UpdateEventType(viewModel.ShouldUpdateEverySecond ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        if (!viewModel.IsVisible) return;
        m_progressBar.m_instanceConfig.m_reduceMode = viewModel.ReduceMode;
        m_progressBar.SetValueType(viewModel.ValueType);
        // Bars of time come with 0, which leaves the bar's former maximum in place.
        if (viewModel.MaxProgress > 0) m_progressBar.SetMaxValue(viewModel.MaxProgress);
        m_progressBar.SetColor(viewModel.Color);
        // Only an icon of a resource needs the type, and the bar must have an icon then.
        if (viewModel.IconDataType == UiIcon.DataType.Resource) m_progressBar.Icon!.Set(viewModel.ResourceType);
        m_progressBar.SetIcon(viewModel.IconDataType);
        UpdateProgress();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_viewModel.IsVisible) UpdateProgress();
    }

    /// <summary>
    /// A Progress of -1 is passed on as it is, for the bar to derive the share.
    /// </summary>
    void UpdateProgress() => m_progressBar.SetProgress(
        m_viewModel.RemainingProgress(), m_viewModel.Progress, showAchieved: m_viewModel.ValueType != UiGenericProgressBar.ValueType.Time);
}
