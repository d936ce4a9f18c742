using Tarvenor.Net;

namespace Tarvenor.Model.Tasks;

/// Takes in a task queue, or lets it go.
public sealed class TasksModelUpdateCommand : Command
{
    [Inject] public Resp.TaskQueue TaskQueue { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public TasksModel TasksModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) TasksModel.Remove(TaskQueue);
        else TasksModel.Update(TaskQueue);
    }
}
