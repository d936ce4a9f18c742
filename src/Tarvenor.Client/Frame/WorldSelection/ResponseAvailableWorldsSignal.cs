namespace Tarvenor.Frame.WorldSelection;

/// The server sent the worlds in which the player may begin.
public sealed class ResponseAvailableWorldsSignal : Signal<Resp.AvailableWorldList>;
