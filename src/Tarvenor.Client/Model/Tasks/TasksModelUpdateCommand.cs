/*
 * Applies a reported queue to TasksModel: Save adds or replaces it by id, and Delete changes
 * nothing if the id is unknown.
 */
namespace Tarvenor.Model.Tasks;

/// <summary>Stores or removes a work queue.</summary>
public sealed class TasksModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.TaskQueue TaskQueue { get; set; }
    [Inject] public TasksModel TasksModel { get; set; }

    protected override void Save() => TasksModel.Update(TaskQueue);
    protected override void Delete() => TasksModel.Remove(TaskQueue);
}
