namespace Tarvenor.Model.Tasks;

/// Takes in a task queue, or lets it go.
public sealed class TasksModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.TaskQueue TaskQueue { get; set; }
    [Inject] public TasksModel TasksModel { get; set; }

    protected override void Save() => TasksModel.Update(TaskQueue);
    protected override void Delete() => TasksModel.Remove(TaskQueue);
}
