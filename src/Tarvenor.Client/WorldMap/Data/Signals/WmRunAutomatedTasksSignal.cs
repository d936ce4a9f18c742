namespace Tarvenor.WorldMap.Data;

/// Asks to run the stored navigation tasks.
public sealed class WmRunAutomatedTasksSignal : Signal;
