/*
 * Binds ISupportService, which SupportPages has injected, to one SupportService.
 */
namespace Tarvenor.Frame.Support;

/// <summary>Binds the support service.</summary>
public sealed class SupportBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISupportService, SupportService>();
}
