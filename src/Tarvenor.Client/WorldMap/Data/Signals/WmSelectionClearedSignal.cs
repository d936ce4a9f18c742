namespace Tarvenor.WorldMap.Data;

/// <summary>The map selection was cleared.</summary>
public sealed class WmSelectionClearedSignal : Signal;
