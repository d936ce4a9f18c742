namespace Tarvenor.Frame.WorldSelection;

/// The world that is played.
public sealed class CurrentWorldBindings : IComponentMapping;
