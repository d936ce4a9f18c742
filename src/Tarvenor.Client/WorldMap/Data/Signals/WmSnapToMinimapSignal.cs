namespace Tarvenor.WorldMap.Data;

/// Asks the camera to zoom out into the strategic map.
public sealed class WmSnapToMinimapSignal : Signal;
