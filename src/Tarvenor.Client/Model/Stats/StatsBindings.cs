namespace Tarvenor.Model.Stats;

/// What the player has done so far.
public sealed class StatsBindings : IComponentMapping;
