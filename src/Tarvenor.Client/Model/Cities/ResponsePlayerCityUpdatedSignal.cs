namespace Tarvenor.Model.Cities;

/// <summary>The server sent the player's city.</summary>
public sealed class ResponsePlayerCityUpdatedSignal : Signal<Resp.City>;
