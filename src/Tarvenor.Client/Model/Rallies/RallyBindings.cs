namespace Tarvenor.Model.Rallies;

/// Marches that allies begin together.
public sealed class RallyBindings : IComponentMapping;
