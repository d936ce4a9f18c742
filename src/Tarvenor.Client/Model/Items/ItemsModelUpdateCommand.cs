/*
 * Applies an item from the server to ItemsModel: a save hands over the whole item, a deletion only
 * its itemId.
 */
namespace Tarvenor.Model.Items;

/// <summary>Stores or removes an item.</summary>
public sealed class ItemsModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.InventoryItem Item { get; set; }
    [Inject] public ItemsModel ItemsModel { get; set; }

    protected override void Save() => ItemsModel.Update(Item);
    protected override void Delete() => ItemsModel.Remove(Item.itemId);
}
