namespace Tarvenor.WorldMap.Data;

/// The status of the player's city on the map changed.
public sealed class WmPlayerCityStatusChangedSignal : Signal;
