namespace Tarvenor.WorldMap.Data;

/// Asks the camera to ignore the player's input.
public sealed class WmLockCameraInputSignal : Signal;
