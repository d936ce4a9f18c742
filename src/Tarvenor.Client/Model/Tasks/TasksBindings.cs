namespace Tarvenor.Model.Tasks;

/// Queues for building, training and research.
public sealed class TasksBindings : IComponentMapping;
