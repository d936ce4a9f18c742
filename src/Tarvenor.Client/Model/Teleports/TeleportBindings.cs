namespace Tarvenor.Model.Teleports;

/// Moving the city.
public sealed class TeleportBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<TeleportModel>();
    public void MapServices(Binder binder) => binder.Single<ITeleportService, TeleportService>();
}
