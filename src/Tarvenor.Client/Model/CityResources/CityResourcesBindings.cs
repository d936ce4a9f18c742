namespace Tarvenor.Model.CityResources;

/// <summary>Gold, bricks, food and everything else that the city has in store.</summary>
public sealed class CityResourcesBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ResponseCityResourcesChangedSignal, CityResourcesChangedCommand>();
    public void MapModels(Binder binder) => binder.Single<CityResourcesModel>();
    public void MapServices(Binder binder) => binder.Single<ICityResourcesService, CityResourcesService>();
}
