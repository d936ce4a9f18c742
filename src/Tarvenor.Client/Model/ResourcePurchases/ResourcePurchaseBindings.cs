namespace Tarvenor.Model.ResourcePurchases;

/// <summary>Resources bought for the premium currency.</summary>
public sealed class ResourcePurchaseBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<IResourcePurchaseService, ResourcePurchaseService>();
        binder.Single<ResourcePurchaseOrders>();
    }
}
