namespace Tarvenor.Model.FinishableTasks;

/// <summary>Work that can be finished free of charge.</summary>
public sealed class FinishableTasksBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<FinishableTasksComponent>();
}
