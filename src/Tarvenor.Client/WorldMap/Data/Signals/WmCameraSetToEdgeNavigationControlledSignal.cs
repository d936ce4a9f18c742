namespace Tarvenor.WorldMap.Data;

/// Asks the camera to scroll while a dragged object is near the screen's edge.
public sealed class WmCameraSetToEdgeNavigationControlledSignal : Signal;
