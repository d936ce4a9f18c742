/*
 * Ties a row to its event: Initialize keeps the identifier, by which the list finds the row again,
 * and fills the card with the points to show.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>A running event in the list of the affairs dialog.</summary>
public sealed class UiAffairsContinuousEventEntry : UiListEntry
{
    [Authored] public UiContinuousEvent m_event;

    public ContinuousEventIdentifier m_eventId { get; private set; }

    public void Initialize(ContinuousEventIdentifier eventId)
    {
        m_eventId = eventId;
        m_event.Initialize(eventId, ContinuousEventPoints.ToShow(eventId));
    }
}
