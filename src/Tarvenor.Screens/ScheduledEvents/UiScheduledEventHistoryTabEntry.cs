/*
 * Turns the entry's index into a past run through the owning list, and on Choose stores that run's
 * start time, which serves as its key in the view model.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The tab of a past run, labelled with its start date.</summary>
public sealed class UiScheduledEventHistoryTabEntry : UiScheduledEventTabEntry
{
    /// <summary>
    /// Falls back to the default value when the index has no run.
    /// </summary>
    Timeframe HistoryTimeframe => ((UiScheduledEventHistoryTabList)List).GetTimeframe(Index) ?? default;

    protected override string GetCaption() =>
        UiTextTools.FormatDate(HistoryTimeframe.StartTime, Data.ServerTimeDataProvider.CurrentTime, withTime: false);

    protected override void Choose() => ViewModel.SelectedHistoryStartTime = HistoryTimeframe.StartTime;
}
