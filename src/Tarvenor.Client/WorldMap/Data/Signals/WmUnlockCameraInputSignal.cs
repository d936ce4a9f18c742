namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the camera to accept the player's input again.</summary>
public sealed class WmUnlockCameraInputSignal : Signal;
