namespace Tarvenor.Frame.ServerTime;

/// The server's clock.
public sealed class ServerTimeBindings : IComponentMapping;
