namespace Tarvenor.WorldMap.Data;

/// Asks for a full viewport request now, although the camera has not moved.
public sealed class WmForceViewportUpdateSignal : Signal;
