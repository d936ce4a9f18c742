namespace Tarvenor.Model.AllianceResources;

/// The stocks of the alliance.
public sealed class AllianceResourcesBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAllianceResourcesService, AllianceResourcesService>();
}
