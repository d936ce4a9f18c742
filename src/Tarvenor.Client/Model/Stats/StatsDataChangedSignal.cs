namespace Tarvenor.Model.Stats;

/// <summary>The player's statistics changed.</summary>
public sealed class StatsDataChangedSignal : Signal;
