/*
 * Registers CoreCrmService as the implementation of ICrmService, and TvCrmService as that of
 * ITvCrmService.
 */
namespace Tarvenor.Services.Campaigns;

/// <summary>Binds the campaign service.</summary>
public sealed class CrmBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<ICrmService, CoreCrmService>();
        binder.Single<ITvCrmService, TvCrmService>();
    }
}
