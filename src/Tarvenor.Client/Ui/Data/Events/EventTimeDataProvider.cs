using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Reads weekday and hour from the server's clock.</summary>
public sealed class EventTimeDataProvider : IEventsTimeDataProvider
{
    const int SECONDS_PER_HOUR = 3600, SECONDS_PER_DAY = 86400;

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public long CurrentTime => ServerTimeModel.CurrentTime;
    /// <summary>The clock began on a Thursday.</summary>
    public UiWeekday GetWeekday() => (UiWeekday)((CurrentTime / SECONDS_PER_DAY + 3) % 7 + 1);
    public int GetHourOfDay() => GetSecondsOfDay() / SECONDS_PER_HOUR;
    public int GetSecondsOfDay() => (int)(CurrentTime % SECONDS_PER_DAY);
    public int GetHourInSeconds(int hour) => hour * SECONDS_PER_HOUR;
}
