using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Items;

/// <summary>Binds the data providers for items.</summary>
public sealed class ItemProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IItemsDataProvider, ItemsDataProvider>();
}
