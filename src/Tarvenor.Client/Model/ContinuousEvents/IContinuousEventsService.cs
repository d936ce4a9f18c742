namespace Tarvenor.Model.ContinuousEvents;

/// Hears of events. There is nothing to ask for.
public interface IContinuousEventsService;
