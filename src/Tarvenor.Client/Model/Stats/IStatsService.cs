namespace Tarvenor.Model.Stats;

/// Hears of statistics. There is nothing to ask for.
public interface IStatsService;
