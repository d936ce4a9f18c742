namespace Tarvenor.WorldMap.Data;

/// Asks to end the map selection.
public sealed class WmUnselectEntitySignal : Signal;
