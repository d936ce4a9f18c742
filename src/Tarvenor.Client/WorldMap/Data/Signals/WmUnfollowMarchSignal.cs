namespace Tarvenor.WorldMap.Data;

/// Asks the camera to stop following this march.
public sealed class WmUnfollowMarchSignal : Signal<MapDataMarch>;
