namespace Tarvenor.Model.ResourcePurchases;

/// Resources bought for the premium currency.
public sealed class ResourcePurchaseBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<IResourcePurchaseService, ResourcePurchaseService>();
        binder.Single<ResourcePurchaseOrders>();
    }
}
