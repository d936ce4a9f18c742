namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to centre the camera on this grid point of the tile at x, y.</summary>
public sealed class MapCenterCameraSignal : Signal<int, int, WmGridPointType>;
