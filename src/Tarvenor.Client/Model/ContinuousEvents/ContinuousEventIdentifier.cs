namespace Tarvenor.Model.ContinuousEvents;

/// Tells events apart, whether they run, are planned or are reported.
public readonly record struct ContinuousEventIdentifier(
    string m_eventId, UiContinuousEventType m_eventType, Resp.GameEventScheduleSourceType m_scheduleType, int m_startHourOfDay);
