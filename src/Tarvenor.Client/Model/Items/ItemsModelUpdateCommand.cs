namespace Tarvenor.Model.Items;

/// Stores or removes an item.
public sealed class ItemsModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.InventoryItem Item { get; set; }
    [Inject] public ItemsModel ItemsModel { get; set; }

    protected override void Save() => ItemsModel.Update(Item);
    protected override void Delete() => ItemsModel.Remove(Item.itemId);
}
