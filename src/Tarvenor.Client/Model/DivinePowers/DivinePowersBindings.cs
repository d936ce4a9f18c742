namespace Tarvenor.Model.DivinePowers;

/// Researched powers.
public sealed class DivinePowersBindings : IComponentMapping;
