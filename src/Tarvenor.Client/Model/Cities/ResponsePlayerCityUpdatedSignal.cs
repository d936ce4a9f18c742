namespace Tarvenor.Model.Cities;

/// The server sent the player's city.
public sealed class ResponsePlayerCityUpdatedSignal : Signal<Resp.City>;
