/*
 * Builds the events page of the affairs dialog. The left column holds a scrolling list with one
 * row built as its entry, plus a hint for an empty page; the right column holds the scheduled
 * event. UiAffairsContinuousEventsList gets all of these and decides what is visible.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Screens.ScheduledEvents;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>Builds the page of events: the continuous events on the left, the scheduled one on the right.</summary>
sealed class EventsPage : IAffairsPage
{
    public AffairsSubscreen Type => AffairsSubscreen.Events;

    public void Fill(SceneObject panel, UiDialog dialog)
    {
        var left = panel.Column(name: "Running").Flexible();
        // Taken out of the column's layout, so that it can stretch over the whole column without
        // pushing the list aside.
        var none = left.Empty("action/m_affairsEvents", UiTextTools.Localize("base.events.none")).Free();
        none.Rect!.Stretch();
        var rows = left.Scroll();
        var row = rows.Column(name: "Entry");               // The card has a click of its own.
        var card = row.EventCard(opensDetails: true);
        var entry = row.Add<UiAffairsContinuousEventEntry>(e => e.m_event = card);
        // The list switches this whole column off when there is no scheduled event.
        var special = panel.Column(name: "Scheduled").Sized(width: Theme.Column);
        special.ScheduledEventCard(UiScheduledEventProgressBar.Mode.ViewModel);
        rows.Add<UiAffairsContinuousEventsList>(list =>
        {
            list.m_entry = entry;
            list.m_dialog = dialog;
            list.m_noEventsHint = none;
            list.m_specialEventEntry = special;
        });
    }
}
