namespace Tarvenor.WorldMap.Data;

/// <summary>The player's city on the map changed.</summary>
public sealed class WmPlayerCityChangedSignal : Signal;
