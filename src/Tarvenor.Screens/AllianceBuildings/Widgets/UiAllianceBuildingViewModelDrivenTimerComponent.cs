/*
 * Shows a countdown fed by a function that returns the seconds left. UpdateByViewModel stores it
 * and shows the time at once, then UpdateContent asks it again each second. A null function hides
 * the view and ends these updates.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>Counts down until work on a building is done.</summary>
public sealed class UiAllianceBuildingViewModelDrivenTimerComponent : UiServerDrivenView
{
    [Authored] public UiTimeFormatter m_timerText;

    Func<long>? m_remainingTime;

    public void UpdateByViewModel(UiAllianceBuildingTimerComponentViewModel viewModel)
    {
        m_remainingTime = viewModel.RemainingTime;
        SceneObject.SetActive(m_remainingTime != null);
        UpdateEventType(m_remainingTime != null ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        ShowTime();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ShowTime();
    }

    void ShowTime()
    {
        // Asks for the time anew instead of counting down, so no error adds up.
        if (m_remainingTime != null) m_timerText.RemainingSeconds = m_remainingTime();
    }
}
