namespace Tarvenor.Frame.WorldSelection;

/// <summary>Binds the model of the current world.</summary>
public sealed class CurrentWorldBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<CurrentWorldModel>();
}
