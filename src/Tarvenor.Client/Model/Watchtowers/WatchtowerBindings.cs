namespace Tarvenor.Model.Watchtowers;

/// Proposed targets.
public sealed class WatchtowerBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IWatchtowerService, WatchtowerService>();
}
