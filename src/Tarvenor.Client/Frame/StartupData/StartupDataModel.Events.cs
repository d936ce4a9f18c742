/*
 * Gives out event definitions, the weekly schedule and the bracket a player competes in.
 * IndexEvents turns the event list into a lookup by id and the schedule into nested lists, in
 * which DaySchedule makes one dictionary for a day. Scheduled events and daily activity need no
 * index and are read from m_staticData.
 */
using Tarvenor.Model.ContinuousEvents;

namespace Tarvenor.Frame.StartupData;

/// <summary>Events, and when they come.</summary>
public sealed partial class StartupDataModel
{
    Dictionary<string, Resp.GameEventData> m_eventTiers = [];
    List<List<Dictionary<ContinuousEventIdentifier, Resp.GameEventScheduledItem>>> m_eventsForBracketAndDayById = [];

    public Resp.GameEventData? GetEventData(string eventId) => m_eventTiers.GetValueOrDefault(eventId);
    /// <summary>By bracket, then by day from Monday on.</summary>
    public IReadOnlyList<List<Dictionary<ContinuousEventIdentifier, Resp.GameEventScheduledItem>>> GetEventSchedule() => m_eventsForBracketAndDayById;

    public List<Resp.ScheduledEventData> GetScheduledEventsData() => m_staticData.scheduledEvents;
    public List<Resp.ScheduledEventStageData> GetScheduledEventsStages() => m_staticData.scheduledEventStages;
    public Resp.ScheduledEventPointsData? GetScheduledEventsPointsData() => m_staticData.scheduledEventPointsData;
    public List<Resp.DailyPlayerActivityMilestoneData> GetDailyRewardsMilestones() => m_staticData.dailyPlayerActivityMilestones;
    public List<Resp.DailyPlayerActivityTypeData> GetDailyRewardsActivityTypes() => m_staticData.dailyPlayerActivityTypes;
    public int GetPossibleStageRankRewardDataTeaserCount() => 3;

    /// <summary>Players of like strength compete in one bracket.</summary>
    public int GetBracketByPalaceLevel(int palaceLevel)
    {
        // The server's table goes first. Palace level 1 reads index 0, and with 20 entries level
        // 25 reads the last one. Level 0 is bracket 0 whatever the table says.
        if (m_staticData.eventBracketDefinitions is { Count: > 0 } brackets)
            return palaceLevel == 0 ? 0 : brackets[Math.Clamp(palaceLevel - 1, 0, brackets.Count - 1)].bracket;
        // Used only without a table. Levels 15 to 20 get a bracket each, 3 to 8, as 15 - 12 = 3;
        // higher ones share 9.
        return palaceLevel switch
        {
            < 5 => 0,
            < 10 => 1,
            < 15 => 2,
            <= 20 => palaceLevel - 12,
            _ => 9,
        };
    }

    void IndexEvents()
    {
        m_eventTiers = UniqueTable(m_staticData.events, data => data.id, data => data);
        // No schedule gives an empty list, not null. The order of brackets and days is kept,
        // because callers find them by position.
        m_eventsForBracketAndDayById = [.. (m_staticData.eventSchedule?.bracketSchedules ?? []).Select(bracket => bracket.daySchedule.ConvertAll(DaySchedule))];
    }

    Dictionary<ContinuousEventIdentifier, Resp.GameEventScheduledItem> DaySchedule(Resp.GameEventScheduleDay day) =>
        UniqueTable(day.events, item => new ContinuousEventIdentifier(item), item => item);
}
