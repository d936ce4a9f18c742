namespace Tarvenor.Model.FinishableTasks;

/// Work that may be finished for nothing.
public sealed class FinishableTasksBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<FinishableTasksComponent>();
}
