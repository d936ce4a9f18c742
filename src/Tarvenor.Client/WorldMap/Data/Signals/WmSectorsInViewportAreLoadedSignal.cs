namespace Tarvenor.WorldMap.Data;

/// Every sector under the camera has finished loading.
public sealed class WmSectorsInViewportAreLoadedSignal : Signal;
