namespace Tarvenor.Frame.Application;

/// What the whole program shares.
public sealed class ApplicationBindings : IComponentMapping;
