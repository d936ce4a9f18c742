namespace Tarvenor.Model.Ceremonies;

/// Ceremonies that bring worship.
public sealed class CeremoniesBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<CeremoniesModel>();
    public void MapServices(Binder binder) => binder.Single<ICeremoniesService, CeremoniesService>();
}
