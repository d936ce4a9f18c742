namespace Tarvenor.Frame.Restarts;

/// Starting again without a logout.
public sealed class RestartBindings : IComponentMapping;
