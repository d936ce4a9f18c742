namespace Tarvenor.Model.Tasks;

/// <summary>The work queues changed.</summary>
public sealed class TasksModelChangedSignal : Signal;
