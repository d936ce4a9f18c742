namespace Tarvenor.WorldMap.Data;

/// <summary>The rectangle last requested from the server changed.</summary>
public sealed class WmVisibleRectOnServerChangedSignal : Signal;
