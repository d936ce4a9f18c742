namespace Tarvenor.Model.Tasks;

/// Hears of task queues. There is nothing to ask for.
public interface ITasksService;
