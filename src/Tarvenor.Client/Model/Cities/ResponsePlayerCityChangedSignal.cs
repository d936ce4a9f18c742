namespace Tarvenor.Model.Cities;

/// The server sent the player's city with its place.
public sealed class ResponsePlayerCityChangedSignal : Signal<Resp.MapCity>;
