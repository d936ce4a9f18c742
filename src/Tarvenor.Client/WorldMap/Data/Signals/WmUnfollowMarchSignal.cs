namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to stop following this march.</summary>
public sealed class WmUnfollowMarchSignal : Signal<MapDataMarch>;
