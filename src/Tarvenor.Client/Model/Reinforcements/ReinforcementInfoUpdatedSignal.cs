namespace Tarvenor.Model.Reinforcements;

/// The reinforcements changed.
public sealed class ReinforcementInfoUpdatedSignal : Signal;
