/*
 * Lists the event screens for the benchmarks. Details and overlay read the event that SelectEvent
 * puts into the shared selection model, and the overlay about points is pushed over the scheduled
 * event's dialog.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The screens of events.</summary>
sealed class EventOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.EventDetails", () => Show(DialogType.EventDetails), SelectEvent),
        new("Dialog.EventOverlay", () => Show(DialogType.EventOverlay), SelectEvent),
        new("Dialog.ScheduledEvent", () => Show(DialogType.ScheduledEvent)),
        new("Overlay.ScheduledEventHowToGetPoints", () => Push(OverlayType.ScheduledEventHowToGetPoints), () => Show(DialogType.ScheduledEvent)),
    ];

    /// <summary>
    /// Takes the first event that is running now. If none is, the index throws.
    /// </summary>
    static void SelectEvent()
    {
        var running = new List<ContinuousEventIdentifier>();
        UiView.Data.ContinuousEventsDataProvider.GetRunningEvents(running);
        UiView.SelectionModel.SelectedEvent = running[0];
    }
}
