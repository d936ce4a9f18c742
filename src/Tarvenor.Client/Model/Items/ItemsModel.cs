/*
 * Gives the shared stock logic the itemId as each item's key.
 */
namespace Tarvenor.Model.Items;

/// <summary>The player's items.</summary>
public sealed class ItemsModel : ItemStockModel<Resp.InventoryItem, ItemsModelChangedSignal>
{
    protected override string IdOf(Resp.InventoryItem item) => item.itemId;
}
