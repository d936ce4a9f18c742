namespace Tarvenor.WorldMap.Data;

/// <summary>The building being placed, its position or the state of build mode changed.</summary>
public sealed class WmBuildModeModelChangedSignal : Signal;
