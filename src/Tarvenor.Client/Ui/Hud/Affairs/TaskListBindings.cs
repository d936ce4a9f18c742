using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Interface bindings for the task list.</summary>
public sealed class TaskListBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiTaskListViewModel>();
}
