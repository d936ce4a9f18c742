namespace Tarvenor.Model.Rallies;

/// Rallies of the alliance.
public sealed class RallyBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<RallyModel>();
    public void MapServices(Binder binder) => binder.Single<IRallyService, RallyService>();
}
