namespace Tarvenor.Model.DivinePowers;

/// Research in the temples.
public sealed class DivinePowersBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<DivinePowersModel>();
    public void MapServices(Binder binder) => binder.Single<IDivinePowersService, DivinePowersService>();
}
