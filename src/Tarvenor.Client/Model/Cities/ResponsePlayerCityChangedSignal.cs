namespace Tarvenor.Model.Cities;

/// <summary>The server sent the player's city with its place.</summary>
public sealed class ResponsePlayerCityChangedSignal : Signal<Resp.MapCity>;
