/*
 * Builds the key of an event from its id, type, schedule type and start hour, out of either a
 * running or a planned event, so that both give equal keys when these four agree. Equals and
 * GetHashCode ignore letter case in the id and must change together.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.ContinuousEvents;

/// <summary>Tells events apart, whether they run, are planned or are reported. Their ids count in any letter case.</summary>
public readonly record struct ContinuousEventIdentifier(
    string m_eventId, UiContinuousEventType m_eventType, Resp.GameEventScheduleSourceType m_scheduleType, int m_startHourOfDay)
{
    const int SECONDS_PER_HOUR = 3600;

    /// <summary>
    /// Whole hours, modulo 24: a startTime of 100000 gives 27 and so hour 3.
    /// </summary>
    public ContinuousEventIdentifier(Resp.GameEvent running)
        : this(running.eventId, UiEnumHelper.Convert(running.type), running.scheduleType, (int)(running.startTime / SECONDS_PER_HOUR % 24)) { }

    public ContinuousEventIdentifier(Resp.GameEventScheduledItem planned)
        : this(planned.eventId, UiEnumHelper.Convert(planned.type), planned.scheduleType, planned.startHour) { }

    public bool IsValid => !string.IsNullOrEmpty(m_eventId);

    public bool Equals(ContinuousEventIdentifier other) =>
        string.Equals(m_eventId, other.m_eventId, StringComparison.OrdinalIgnoreCase)
        && (m_eventType, m_scheduleType, m_startHourOfDay) == (other.m_eventType, other.m_scheduleType, other.m_startHourOfDay);

    /// <summary>
    /// A default identifier has a null id, which the comparer would reject with an exception.
    /// </summary>
    public override int GetHashCode() =>
        HashCode.Combine(StringComparer.OrdinalIgnoreCase.GetHashCode(m_eventId ?? ""), m_eventType, m_scheduleType, m_startHourOfDay);
}
