namespace Tarvenor.WorldMap.Tasks;

/// Appends a task to the running chain, or runs it at once if there is none.
public sealed class WmQueueAndRunTaskSignal : Signal<WmAutomatedTaskBase>;
