namespace Tarvenor.WorldMap.Data;

/// The rectangle last requested from the server changed.
public sealed class WmVisibleRectOnServerChangedSignal : Signal;
