namespace Tarvenor.Model.ContinuousEvents;

/// <summary>Hears of events. There is nothing to ask for.</summary>
public interface IContinuousEventsService;
