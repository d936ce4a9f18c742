namespace Tarvenor.WorldMap.Data;

/// <summary>The status of the player's city on the map changed.</summary>
public sealed class WmPlayerCityStatusChangedSignal : Signal;
