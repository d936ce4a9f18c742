namespace Tarvenor.Frame.WorldSelection;

/// Raised with the worlds in which the player can start a new city.
public sealed class ResponseAvailableWorldsSignal : Signal<Resp.AvailableWorldList>;
