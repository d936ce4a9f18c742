namespace Tarvenor.Model.Reinforcements;

/// Troops that stand with allies.
public sealed class ReinforcementBindings : IComponentMapping;
