namespace Tarvenor.WorldMap.Tasks;

/// <summary>A task asks for the selection of the march with this id. The listener answers by setting the task's state.</summary>
public sealed class WmMarchSelectedByAutomatedTaskSignal : Signal<WmAutomatedTaskBase, long>;
