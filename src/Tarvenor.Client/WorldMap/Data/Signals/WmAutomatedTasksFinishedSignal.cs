namespace Tarvenor.WorldMap.Data;

/// The whole chain of navigation tasks has finished.
public sealed class WmAutomatedTasksFinishedSignal : Signal;
