namespace Tarvenor.Net;

/// Raised when pushes were lost, so that the player's whole state must be reloaded.
public sealed class GatewayDataOutOfSyncSignal : Signal;
