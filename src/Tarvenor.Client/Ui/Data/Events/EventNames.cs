using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Events;

/// The names of events in reports.
// STAND-IN(events): the providers of events know no names yet. Ask them alone once they do.
public static class EventNames
{
    /// <param name="eventId">Ends with the bracket of palace levels: "HUNT_BEASTS_2".</param>
    public static string GetName(this IContinuousEventsDataProvider events, string eventId) =>
        events.GetLocalizedShortName(eventId) is { Length: > 0 } name
            ? name : Localize("base.events", eventId.TrimEnd("0123456789".ToCharArray()).TrimEnd('_'));

    public static string GetName(this IScheduledEventDataProvider events, string eventId) =>
        events.GetLocalizedEventName(eventId) is { Length: > 0 } name ? name : Localize("base.scheduled_event_names", eventId);

    public static string GetStageName(this IScheduledEventDataProvider events, string stageId) =>
        events.GetLocalizedStageName(stageId) is { Length: > 0 } name ? name : Localize("base.scheduled_event_stage", stageId);

    static string Localize(string family, string id) => LocalizationManager.KeyExists($"{family}.{id}") ? UiTextTools.Localize(family, id, useCache: true) : "";
}
