namespace Tarvenor.WorldMap.Data;

/// Asks the camera to follow this march.
public sealed class WmFollowMarchSignal : Signal<MapDataMarch>;
