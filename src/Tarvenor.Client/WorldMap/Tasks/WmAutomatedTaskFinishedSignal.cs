namespace Tarvenor.WorldMap.Tasks;

/// One task of the running chain has ended.
public sealed class WmAutomatedTaskFinishedSignal : Signal<WmAutomatedTaskBase>;
