namespace Tarvenor.Model.Stats;

/// The player's statistics changed.
public sealed class StatsDataChangedSignal : Signal;
