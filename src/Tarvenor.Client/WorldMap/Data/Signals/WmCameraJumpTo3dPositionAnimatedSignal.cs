namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to glide to a world position; the flag applies the camera's dialog offset.</summary>
public sealed class WmCameraJumpTo3dPositionAnimatedSignal : Signal<Vector3, bool>;
