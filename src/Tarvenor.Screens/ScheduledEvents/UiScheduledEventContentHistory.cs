/*
 * Switches between the past leaderboards and the hint on each update, depending on whether the
 * provider has any history leaderboard, and colours the card after the league selected in the view
 * model.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The leaderboards of past runs, or a hint if there are none.</summary>
public sealed class UiScheduledEventContentHistory : UiScheduledEventView
{
    [Authored] public Plate m_selectedLeagueBackground;
    [Authored] public SceneObject m_history, m_noHistory;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool exists = Data.ScheduledEventDataProvider.HasAnyHistoryLeaderboard();
        m_history.SetActive(exists);
        m_noHistory.SetActive(!exists);
        m_selectedLeagueBackground.Look = Looks.AccentCard(UiGfx.GetScheduledEventLeagueTableColor(ViewModel.SelectedLeague));
    }
}
