namespace Tarvenor.WorldMap.Data;

/// The building being placed, its position or the state of build mode changed.
public sealed class WmBuildModeModelChangedSignal : Signal;
