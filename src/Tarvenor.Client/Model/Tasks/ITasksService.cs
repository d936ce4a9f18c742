namespace Tarvenor.Model.Tasks;

/// Receives work queues. It has no requests.
public interface ITasksService;
