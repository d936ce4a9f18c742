namespace Tarvenor.Frame.Support;

// STAND-IN(options): the service that fetches the link to the support pages.
/// The way to the support pages.
public sealed class SupportBindings : IComponentMapping;
