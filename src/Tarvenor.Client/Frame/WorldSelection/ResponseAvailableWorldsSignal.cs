namespace Tarvenor.Frame.WorldSelection;

/// <summary>Raised with the worlds in which the player can start a new city.</summary>
public sealed class ResponseAvailableWorldsSignal : Signal<Resp.AvailableWorldList>;
