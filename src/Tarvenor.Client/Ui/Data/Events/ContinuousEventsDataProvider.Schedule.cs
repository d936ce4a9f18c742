using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Which events run now.</summary>
public sealed partial class ContinuousEventsDataProvider
{
    /// <summary>An event of the alliance, one for the day and a short one are shown at the same time.</summary>
    [Flags]
    enum Category
    {
        None = 0,
        Alliance = 1,
        Daily = 2,
        Hourly = 4,
    }

    static readonly Dictionary<ContinuousEventIdentifier, Resp.GameEventScheduledItem> s_noEvents = [];

    int PalaceBracket => StartupDataModel.GetBracketByPalaceLevel(BuildingDataProvider.GetPalaceLevel());

    /// <summary>The timetable fills in for the kinds of event of which the server has announced none to the player.</summary>
    public void GetRunningEvents(List<ContinuousEventIdentifier> outlist)
    {
        outlist.Clear();
        var found = Category.None;
        foreach (var (id, running) in ContinuousEventsModel.GetAllEvents())
        {
            if (EventTimeDataProvider.CurrentTime < running.startTime || EventTimeDataProvider.CurrentTime > running.endTime) continue;
            outlist.Add(id);
            found |= FindFreeCategory(Category.None, running.type, running.scheduleType);
        }
        foreach (var (id, item) in GetToday(PalaceBracket) ?? s_noEvents)
        {
            var category = IsOn(item) && !outlist.Contains(id) ? FindFreeCategory(found, item.type, item.scheduleType) : Category.None;
            if (category != Category.None) outlist.Add(id);
            found |= category;
        }
    }

    public UiContinuousEventType GetEventType(ContinuousEventIdentifier eventId) =>
        GetPlanItem(eventId) is { } item ? UiEnumHelper.Convert(item.type) : UiContinuousEventType.None;

    public int GetRemainingTime(ContinuousEventIdentifier eventId) =>
        GetPlanItem(eventId) is { } item && IsOn(item)
            ? EventTimeDataProvider.GetHourInSeconds(item.endHour) - EventTimeDataProvider.GetSecondsOfDay()
            : -1;

    /// <summary>An event of the alliance that lasts all day can also fill the place of the daily one.</summary>
    static Category FindFreeCategory(Category taken, Resp.GameEventType type, Resp.GameEventScheduleSourceType schedule)
    {
        bool isAlliance = type == Resp.GameEventType.GameEventType_ALLIANCE;
        if (isAlliance && !taken.HasFlag(Category.Alliance)) return Category.Alliance;
        return schedule switch
        {
            Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY when !taken.HasFlag(Category.Daily) => Category.Daily,
            Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_HOURLY when !isAlliance && !taken.HasFlag(Category.Hourly) => Category.Hourly,
            _ => Category.None,
        };
    }

    bool IsOn(Resp.GameEventScheduledItem item) =>
        EventTimeDataProvider.GetSecondsOfDay() is var now
        && EventTimeDataProvider.GetHourInSeconds(item.startHour) <= now && now <= EventTimeDataProvider.GetHourInSeconds(item.endHour);

    /// <summary>A player whose palace has grown stays in the bracket in which the event began.</summary>
    Resp.GameEventScheduledItem? GetPlanItem(ContinuousEventIdentifier eventId) =>
        GetToday(ContinuousEventsModel.GetEvent(eventId)?.bracket ?? PalaceBracket)?.GetValueOrDefault(eventId);

    /// <summary>Brackets count from 1.</summary>
    Dictionary<ContinuousEventIdentifier, Resp.GameEventScheduledItem>? GetToday(int bracket) =>
        StartupDataModel.GetEventSchedule().ElementAtOrDefault(bracket - 1)?.ElementAtOrDefault((int)EventTimeDataProvider.GetWeekday() - 1);
}
