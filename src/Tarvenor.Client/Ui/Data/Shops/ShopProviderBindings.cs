/*
 * Maps three shop data interfaces to their implementations through `Single`, so that consumers can
 * depend on the interfaces alone.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Shops;

/// <summary>Binds the data providers for shops.</summary>
public sealed class ShopProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<ITargetedOfferDataProvider, TargetedOfferDataProvider>();
        binder.Single<IIngameSalesDataProvider, IngameSalesDataProvider>();
        binder.Single<IShopDataProvider, ShopDataProvider>();
    }
}
