namespace Tarvenor.WorldMap.Tasks;

/// A task asks for the selection of the march with this id. The listener answers by setting the task's state.
public sealed class WmMarchSelectedByAutomatedTaskSignal : Signal<WmAutomatedTaskBase, long>;
