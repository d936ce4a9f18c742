namespace Tarvenor.Net;

/// Whether a request of this address waits for its answer for longer than usual.
public sealed class GatewayWaitingForResponseSignal : Signal<bool, string>;
