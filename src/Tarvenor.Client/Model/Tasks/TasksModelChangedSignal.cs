namespace Tarvenor.Model.Tasks;

/// The work queues changed.
public sealed class TasksModelChangedSignal : Signal;
