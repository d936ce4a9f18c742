using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Queues;

/// Binds the data providers for queues.
public sealed class QueueProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<ITasksDataProvider, TasksDataProvider>();
}
