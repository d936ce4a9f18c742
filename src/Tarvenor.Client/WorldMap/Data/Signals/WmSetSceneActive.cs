namespace Tarvenor.WorldMap.Data;

/// <summary>The world map became the active scene.</summary>
public sealed class WmSetSceneActive : Signal;
