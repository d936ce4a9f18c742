using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Base class for views that show the scheduled event and follow what is selected in its screen.</summary>
public abstract class UiScheduledEventView : UiServerDrivenView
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

    protected virtual void OnViewModelChanged() => NotifyDirty();
}
