namespace Tarvenor.WorldMap.Data;

/// <summary>The whole chain of navigation tasks has finished.</summary>
public sealed class WmAutomatedTasksFinishedSignal : Signal;
