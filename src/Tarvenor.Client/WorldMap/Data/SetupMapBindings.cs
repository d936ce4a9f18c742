namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the developer service that places things on the map.</summary>
public sealed class SetupMapBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISetupMapService, SetupMapService>();
}
