namespace Tarvenor.Model.Reinforcements;

/// <summary>The reinforcements changed.</summary>
public sealed class ReinforcementInfoUpdatedSignal : Signal;
