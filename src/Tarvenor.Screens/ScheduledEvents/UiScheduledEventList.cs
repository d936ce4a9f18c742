using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Base class for lists that follow what is selected in the event's screen.</summary>
public abstract class UiScheduledEventList : UiList
{
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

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

    protected virtual void OnViewModelChanged() => NotifyDirty();
}
