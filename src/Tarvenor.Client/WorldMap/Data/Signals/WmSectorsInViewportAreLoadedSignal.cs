namespace Tarvenor.WorldMap.Data;

/// <summary>Every sector under the camera has finished loading.</summary>
public sealed class WmSectorsInViewportAreLoadedSignal : Signal;
