/*
 * Routes each work queue that TasksService reports through TasksModelUpdateCommand into the one
 * TasksModel, which the rest of the client reads.
 */
namespace Tarvenor.Model.Tasks;

/// <summary>Work queues of the city.</summary>
public sealed class TasksBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<TasksServiceChangedSignal, TasksModelUpdateCommand>();
    public void MapModels(Binder binder) => binder.Single<TasksModel>();
    public void MapServices(Binder binder) => binder.Single<ITasksService, TasksService>();
}
