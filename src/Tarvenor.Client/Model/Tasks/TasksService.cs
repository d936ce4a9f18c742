/*
 * Turns each TaskQueue response into a TasksServiceChangedSignal that carries the queue and the
 * server's action, and leaves the storing to the command bound to it. Other responses are ignored.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Tasks;

/// <summary>Passes on the work queues that the server sends.</summary>
public sealed class TasksService : TvService, ITasksService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.TaskQueue)];

    [Inject] public TasksServiceChangedSignal TasksServiceChangedSignal { get; set; }

    public override string ServiceName => "tasks";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.TaskQueue queue) return;
        // Goes out before the promise is resolved, so that listeners get the queue first.
        TasksServiceChangedSignal.Dispatch(queue, action);
        ResolvePromise(queue);
    }
}
