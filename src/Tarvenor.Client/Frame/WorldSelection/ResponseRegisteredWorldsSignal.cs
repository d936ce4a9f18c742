namespace Tarvenor.Frame.WorldSelection;

/// <summary>Raised with the worlds in which the player has a city.</summary>
public sealed class ResponseRegisteredWorldsSignal : Signal<Resp.RegisteredWorldList>;
