namespace Tarvenor.WorldMap.Data;

/// Asks the camera to accept the player's input again.
public sealed class WmUnlockCameraInputSignal : Signal;
