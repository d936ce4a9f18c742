using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// Base class for rows of tabs that display and change a selection of the event's screen.
public abstract class UiScheduledEventTabList : UiList
{
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ViewModel.OnDataChanged += OnViewModelChanged;
    }

    protected override void RemoveListeners()
    {
        ViewModel.OnDataChanged -= OnViewModelChanged;
        base.RemoveListeners();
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

    void OnViewModelChanged() => NotifyDirty();
}
