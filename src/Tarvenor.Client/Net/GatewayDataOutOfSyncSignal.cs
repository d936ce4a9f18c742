namespace Tarvenor.Net;

/// Pushes got lost: the whole state of the player has to be loaded again.
public sealed class GatewayDataOutOfSyncSignal : Signal;
