namespace Tarvenor.Model.Modifiers;

/// Bonuses of all sources.
public sealed class ModifierDataBindings : IComponentMapping;
