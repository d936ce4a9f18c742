using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Queues;

/// <summary>Binds the data providers for queues.</summary>
public sealed class QueueProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<ITasksDataProvider, TasksDataProvider>();
}
