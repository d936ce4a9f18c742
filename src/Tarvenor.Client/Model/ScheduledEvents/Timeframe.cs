namespace Tarvenor.Model.ScheduledEvents;

/// <summary>A past event, on the server's clock.</summary>
public readonly record struct Timeframe(long StartTime, long EndTime) : IComparable<Timeframe>
{
    public int CompareTo(Timeframe other) => StartTime.CompareTo(other.StartTime);
}
