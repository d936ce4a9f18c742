/*
 * Connects the items feature: an item from the server goes through its signal to
 * ItemsModelUpdateCommand, which changes ItemsModel, while chest contents go to
 * ItemsChestUnboxedCommand, which only shows them.
 */
namespace Tarvenor.Model.Items;

/// <summary>The player's items.</summary>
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
