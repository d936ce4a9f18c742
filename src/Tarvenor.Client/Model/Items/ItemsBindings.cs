namespace Tarvenor.Model.Items;

/// The player's items.
public sealed class ItemsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ItemsServiceResponseSignal, ItemsModelUpdateCommand>();
        commands.Bind<ItemsServiceChestUnboxSignal, ItemsChestUnboxedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<ItemsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IItemsService, ItemsService>();
        binder.Single<ItemOrders>();
    }
}
