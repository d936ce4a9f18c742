namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to scroll while a dragged object is near the screen's edge.</summary>
public sealed class WmCameraSetToEdgeNavigationControlledSignal : Signal;
