namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to drop every navigation task immediately.</summary>
public sealed class WmAutomatedTasksCancelAllInstantlySignal : Signal;
