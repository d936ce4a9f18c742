namespace Tarvenor.Frame.Support;

// STAND-IN(options): the service that fetches the link to the support pages.
/// The way to the support pages.
public sealed class SupportBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<SupportPages>();
    public void MapServices(Binder binder) => binder.Single<ISupportService, SupportService>();
}
