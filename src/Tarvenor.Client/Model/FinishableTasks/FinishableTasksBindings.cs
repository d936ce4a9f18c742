namespace Tarvenor.Model.FinishableTasks;

/// Works that can be finished free of charge.
public sealed class FinishableTasksBindings : IComponentMapping;
