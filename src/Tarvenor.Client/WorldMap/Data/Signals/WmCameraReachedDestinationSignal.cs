namespace Tarvenor.WorldMap.Data;

/// The camera arrived at the target of an animated jump.
public sealed class WmCameraReachedDestinationSignal : Signal;
