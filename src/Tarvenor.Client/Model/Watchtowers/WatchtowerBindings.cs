namespace Tarvenor.Model.Watchtowers;

/// Proposed targets.
public sealed class WatchtowerBindings : IComponentMapping;
