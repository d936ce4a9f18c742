namespace Tarvenor.Model.Stats;

/// <summary>Receives statistics. It has no requests.</summary>
public interface IStatsService;
