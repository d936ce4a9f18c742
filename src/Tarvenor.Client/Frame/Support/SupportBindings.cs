namespace Tarvenor.Frame.Support;

/// Binds the support service.
public sealed class SupportBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISupportService, SupportService>();
}
