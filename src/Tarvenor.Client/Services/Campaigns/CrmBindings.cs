namespace Tarvenor.Services.Campaigns;

/// Campaigns that are shown at certain moments.
public sealed class CrmBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<ICrmService, CoreCrmService>();
        binder.Single<ITvCrmService, TvCrmService>();
    }
}
