/*
 * Draws the tab of the league whose number is its Index. The base class sets caption and style
 * from GetCaption and IsMarked, and UpdateContent then picks the icon for the selected or
 * unselected state.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The tab of a league. The player's own league is marked, except in the history.</summary>
public sealed class UiScheduledEventLeagueTabEntry : UiScheduledEventTabEntry
{
    const string LOCAKEY_LEAGUE_OWN = "base.scheduled_event.league_own";

    [Authored] public UiIcon m_icon;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Selected) m_icon.SetScheduledEventLeagueSelected(Index);
        else m_icon.SetScheduledEventLeague(Index);
    }

    protected override string GetCaption() =>
        IsMarked() ? UiTextTools.Fill(LOCAKEY_LEAGUE_OWN, UiTextTools.GetLeagueName(Index)) : UiTextTools.GetLeagueName(Index);

    protected override bool IsMarked() => ViewModel.SelectedTab != ScheduledEventTabType.History && Index == Data.ScheduledEventDataProvider.GetLeague();
    /// <summary>
    /// Only the view model is written here. The tab turns selected later, when the list updates and
    /// passes SelectedLeague to Show.
    /// </summary>
    protected override void Choose() => ViewModel.SelectedLeague = Index;
}
