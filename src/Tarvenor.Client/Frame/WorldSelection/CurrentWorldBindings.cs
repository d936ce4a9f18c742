namespace Tarvenor.Frame.WorldSelection;

/// The world in which the player is.
public sealed class CurrentWorldBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<CurrentWorldModel>();
}
