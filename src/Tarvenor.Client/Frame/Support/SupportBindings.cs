namespace Tarvenor.Frame.Support;

/// The service that knows the player's support pages.
public sealed class SupportBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISupportService, SupportService>();
}
