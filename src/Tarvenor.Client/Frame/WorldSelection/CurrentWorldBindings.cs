namespace Tarvenor.Frame.WorldSelection;

/// Binds the model of the current world.
public sealed class CurrentWorldBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<CurrentWorldModel>();
}
