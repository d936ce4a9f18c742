namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to end the map selection.</summary>
public sealed class WmUnselectEntitySignal : Signal;
