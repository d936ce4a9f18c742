namespace Tarvenor.WorldMap.Tasks;

/// <summary>Cancels the running task and goes on with the given chain, if any.</summary>
public sealed class WmCancelAutomatedTasksSignal : Signal<WmAutomatedTaskBase?>;
