namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to hand the camera back to the player's input.</summary>
public sealed class WmCameraSetToPlayerControlledSignal : Signal;
