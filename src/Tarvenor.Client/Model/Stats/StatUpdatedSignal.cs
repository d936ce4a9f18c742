namespace Tarvenor.Model.Stats;

/// <summary>One statistic has another value.</summary>
public sealed class StatUpdatedSignal : Signal<StatsModel.StatUpdateData>;
