namespace Tarvenor.WorldMap.Tasks;

/// <summary>One task of the running chain has ended.</summary>
public sealed class WmAutomatedTaskFinishedSignal : Signal<WmAutomatedTaskBase>;
