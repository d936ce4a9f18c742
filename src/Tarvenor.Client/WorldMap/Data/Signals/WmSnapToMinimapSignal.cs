namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to zoom out into the strategic map.</summary>
public sealed class WmSnapToMinimapSignal : Signal;
