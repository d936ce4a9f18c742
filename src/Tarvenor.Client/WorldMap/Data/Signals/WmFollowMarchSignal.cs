namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to follow this march.</summary>
public sealed class WmFollowMarchSignal : Signal<MapDataMarch>;
