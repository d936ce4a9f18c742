namespace Tarvenor.WorldMap.Data;

/// Asks to drop every navigation task immediately.
public sealed class WmAutomatedTasksCancelAllInstantlySignal : Signal;
