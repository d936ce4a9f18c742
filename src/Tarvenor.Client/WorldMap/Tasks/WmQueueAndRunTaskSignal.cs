namespace Tarvenor.WorldMap.Tasks;

/// <summary>Appends a task to the running chain, or runs it at once if there is none.</summary>
public sealed class WmQueueAndRunTaskSignal : Signal<WmAutomatedTaskBase>;
