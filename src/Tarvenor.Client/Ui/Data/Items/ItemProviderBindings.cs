using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Items;

/// Binds the data providers for items.
public sealed class ItemProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IItemsDataProvider, ItemsDataProvider>();
}
