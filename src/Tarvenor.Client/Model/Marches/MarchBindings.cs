namespace Tarvenor.Model.Marches;

/// Marches of the player, and marches that come to him.
public sealed class MarchBindings : IComponentMapping
{
    public void MapModels(Binder binder)
    {
        binder.Single<ExtendedMarchModel>();
        binder.Single<IncomingReportsModel>();
    }

    public void MapServices(Binder binder) => binder.Single<IMarchService, MarchService>();
}
