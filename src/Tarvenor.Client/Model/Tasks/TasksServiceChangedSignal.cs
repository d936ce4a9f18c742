using Tarvenor.Net;

namespace Tarvenor.Model.Tasks;

/// <summary>The server sent a work queue.</summary>
public sealed class TasksServiceChangedSignal : Signal<Resp.TaskQueue, ServerActionType>;
