namespace Tarvenor.Frame.WorldSelection;

/// Raised with the worlds in which the player has a city.
public sealed class ResponseRegisteredWorldsSignal : Signal<Resp.RegisteredWorldList>;
