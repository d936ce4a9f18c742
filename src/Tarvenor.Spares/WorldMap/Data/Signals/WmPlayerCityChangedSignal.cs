namespace Tarvenor.WorldMap.Data;

/// The player's city on the map changed.
public sealed class WmPlayerCityChangedSignal : Signal;
