namespace Tarvenor.WorldMap.Data;

/// The world map became the active scene.
public sealed class WmSetSceneActive : Signal;
