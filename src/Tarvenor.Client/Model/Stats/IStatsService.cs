namespace Tarvenor.Model.Stats;

/// Receives statistics. It has no requests.
public interface IStatsService;
