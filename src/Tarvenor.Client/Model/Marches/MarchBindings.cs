namespace Tarvenor.Model.Marches;

/// The player's own marches.
public sealed class MarchBindings : IComponentMapping;
