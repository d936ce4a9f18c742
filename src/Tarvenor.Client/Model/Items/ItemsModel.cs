using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Items;

/// <summary>The player's items, one record for each type of item.</summary>
public sealed class ItemsModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.InventoryItem> m_items;
    readonly List<string> m_itemTypes = new(10);

    public ItemsModel() => m_items = new(this, 10);

    [Inject] public ItemsModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(List<Resp.InventoryItem> items)
    {
        Clear();
        Records.Apply(this, items, Store);
        ModelChangedSignal.Dispatch();
    }

    public void Clear()
    {
        m_items.Clear();
        m_itemTypes.Clear();
    }

    public void Update(Resp.InventoryItem item)
    {
        Store(item);
        ModelChangedSignal.Dispatch();
    }

    public bool Remove(string itemId)
    {
        if (!m_items.Remove(itemId)) return false;
        m_itemTypes.Remove(itemId);
        ModelChangedSignal.Dispatch();
        return true;
    }

    /// <summary>In the order in which they first came.</summary>
    public IReadOnlyList<string> GetAvailableItemTypes() => m_itemTypes;
    public Resp.InventoryItem? GetItem(string itemId) => m_items.GetValueOrNull(itemId);

    void Store(Resp.InventoryItem item)
    {
        if (!m_items.ContainsKey(item.itemId)) m_itemTypes.Add(item.itemId);
        m_items[item.itemId] = item;
    }
}
