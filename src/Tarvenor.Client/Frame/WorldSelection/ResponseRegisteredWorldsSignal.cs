namespace Tarvenor.Frame.WorldSelection;

/// The server sent the worlds in which the player has a city.
public sealed class ResponseRegisteredWorldsSignal : Signal<Resp.RegisteredWorldList>;
