namespace Tarvenor.WorldMap.Data;

/// Asks to centre the camera on this grid point of the tile at x, y.
public sealed class MapCenterCameraSignal : Signal<int, int, WmGridPointType>;
