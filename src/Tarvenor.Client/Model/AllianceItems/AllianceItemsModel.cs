using Tarvenor.Model.Items;

namespace Tarvenor.Model.AllianceItems;

/// <summary>What the alliance's shop has in stock.</summary>
public sealed partial class AllianceItemsModel : ItemStockModel<Resp.AllianceInventoryItem, AllianceItemsModelChangedSignal>
{
    /// <param name="list">Null if the shop has nothing.</param>
    public void Initialize(Resp.AllianceInventoryItemList? list) => Initialize(list?.items ?? []);

    protected override string IdOf(Resp.AllianceInventoryItem item) => item.itemId;
}
