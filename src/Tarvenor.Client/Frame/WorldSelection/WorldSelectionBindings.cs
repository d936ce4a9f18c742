namespace Tarvenor.Frame.WorldSelection;

/// The choice among worlds.
public sealed class WorldSelectionBindings : IComponentMapping;
