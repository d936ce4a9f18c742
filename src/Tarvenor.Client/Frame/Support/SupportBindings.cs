namespace Tarvenor.Frame.Support;

/// The way to the support pages.
public sealed class SupportBindings : IComponentMapping;
