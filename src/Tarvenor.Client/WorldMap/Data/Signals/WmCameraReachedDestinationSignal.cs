namespace Tarvenor.WorldMap.Data;

/// <summary>The camera arrived at the target of an animated jump.</summary>
public sealed class WmCameraReachedDestinationSignal : Signal;
