namespace Tarvenor.Ui.Data.Events;

/// <summary>The server's clock by weekday and hour, as events are planned. It goes by UTC.</summary>
public interface IEventsTimeDataProvider
{
    long CurrentTime { get; }
    UiWeekday GetWeekday();
    int GetHourOfDay();
    int GetSecondsOfDay();
    int GetHourInSeconds(int hour);
}
