namespace Tarvenor.Frame.Bootstrap;

/// The first steps of every login.
public sealed class BootstrapBindings : IComponentMapping;
