namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Base class for rows of tabs that display and change a selection of the event's screen.</summary>
public abstract class UiScheduledEventTabList : UiScheduledEventList
{
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    /// <summary>Sets the number of tabs, refreshes them and selects one.</summary>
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
