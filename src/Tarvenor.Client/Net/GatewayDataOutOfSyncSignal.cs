namespace Tarvenor.Net;

/// <summary>Raised when pushes were lost, so that the player's whole state must be reloaded.</summary>
public sealed class GatewayDataOutOfSyncSignal : Signal;
