namespace Tarvenor.WorldMap.Data;

/// Asks to hand the camera back to the player's input.
public sealed class WmCameraSetToPlayerControlledSignal : Signal;
