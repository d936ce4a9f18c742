using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Affairs;

/// Interface bindings for the task list.
public sealed class TaskListBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiTaskListViewModel>();
}
