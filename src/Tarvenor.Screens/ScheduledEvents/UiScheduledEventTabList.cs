namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// Base class for rows of tabs that display and change a selection of the event's screen.
public abstract class UiScheduledEventTabList : UiScheduledEventList
{
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    /// Sets the number of tabs, refreshes them and selects one.
    protected void Show(int count, int selected)
    {
        if (count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < count; i++) AddEntry();
            EndRefill();
        }
        if (GetSelectedIndex() != selected) SetSelectedEntry(selected, notify: true);
        foreach (var tab in m_activeEntryObjects) tab.NotifyDirty();
    }
}
