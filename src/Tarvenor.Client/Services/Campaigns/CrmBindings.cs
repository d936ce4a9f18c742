namespace Tarvenor.Services.Campaigns;

/// Binds the campaign service.
public sealed class CrmBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<ICrmService, CoreCrmService>();
        binder.Single<ITvCrmService, TvCrmService>();
    }
}
