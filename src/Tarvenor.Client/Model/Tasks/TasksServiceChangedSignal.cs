using Tarvenor.Net;

namespace Tarvenor.Model.Tasks;

/// The server sent a work queue.
public sealed class TasksServiceChangedSignal : Signal<Resp.TaskQueue, ServerActionType>;
