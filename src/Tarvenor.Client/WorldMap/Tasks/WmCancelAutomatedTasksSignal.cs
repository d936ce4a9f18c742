namespace Tarvenor.WorldMap.Tasks;

/// Cancels the running task and goes on with the given chain, if any.
public sealed class WmCancelAutomatedTasksSignal : Signal<WmAutomatedTaskBase?>;
