namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to ignore the player's input.</summary>
public sealed class WmLockCameraInputSignal : Signal;
