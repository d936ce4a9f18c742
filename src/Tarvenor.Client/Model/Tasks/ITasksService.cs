namespace Tarvenor.Model.Tasks;

/// <summary>Receives work queues. It has no requests.</summary>
public interface ITasksService;
