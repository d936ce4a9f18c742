using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

/// Binds the marches of the world map.
public sealed class MarchBindings : IComponentMapping
{
    // STAND-IN(marches): the march view and its mediator, which also drops removed marches from the model.
    public void MapModels(Binder binder) => binder.Single<WmMarchDataModel>();
}
