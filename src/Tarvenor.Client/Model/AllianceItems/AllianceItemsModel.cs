using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.AllianceItems;

/// <summary>What the alliance's shop has in stock.</summary>
public sealed partial class AllianceItemsModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.AllianceInventoryItem> m_items;
    /// <summary>In the order in which they first arrived.</summary>
    readonly List<string> m_itemTypes = new(10);

    public AllianceItemsModel() => m_items = new(this, 10);

    [Inject] public AllianceItemsModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(Resp.AllianceInventoryItemList? list)
    {
        Clear();
        Records.Apply(this, list?.items ?? [], Store);
        ModelChangedSignal.Dispatch();
    }

    public void Clear()
    {
        m_items.Clear();
        m_itemTypes.Clear();
    }

    public void Update(Resp.AllianceInventoryItem item)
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

    public Resp.AllianceInventoryItem? GetItem(string itemId) => m_items.GetValueOrNull(itemId);
    public List<string> GetAvailableItemTypes() => m_itemTypes;

    void Store(Resp.AllianceInventoryItem item)
    {
        if (!m_items.ContainsKey(item.itemId)) m_itemTypes.Add(item.itemId);
        m_items[item.itemId] = item;
    }
}
