namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to run the stored navigation tasks.</summary>
public sealed class WmRunAutomatedTasksSignal : Signal;
