namespace Tarvenor.Model.FinishableTasks;

/// Work that can be finished free of charge.
public sealed class FinishableTasksBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<FinishableTasksComponent>();
}
