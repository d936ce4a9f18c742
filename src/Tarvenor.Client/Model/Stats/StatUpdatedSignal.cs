namespace Tarvenor.Model.Stats;

/// One statistic has another value.
public sealed class StatUpdatedSignal : Signal<StatsModel.StatUpdateData>;
