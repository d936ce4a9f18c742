namespace Tarvenor.Model.Tasks;

/// The task queues changed.
public sealed class TasksModelChangedSignal : Signal;
