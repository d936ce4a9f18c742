namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a full viewport request now, although the camera has not moved.</summary>
public sealed class WmForceViewportUpdateSignal : Signal;
