/*
 * Keeps the records in a dictionary by item id, and beside it a list of the same ids that
 * preserves their order. Initialize and Update add through Store, and Remove takes an id out of
 * both, so the two stay in step. A subclass supplies the id through IdOf.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Items;

/// <summary>A stock of items, with one record for each type of item.</summary>
public abstract class ItemStockModel<TItem, TChangedSignal> : TvModel where TItem : class where TChangedSignal : Signal
{
    readonly ProtobufDictionary<string, TItem> m_items;
    readonly List<string> m_itemTypes = new(10);

    protected ItemStockModel() => m_items = new(this, 10);

    [Inject] public TChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(IReadOnlyList<TItem> items)
    {
        Clear();
        Records.Apply(this, items, Store);
        ModelChangedSignal.Dispatch();
    }

    /// <summary>
    /// Sends no signal, unlike the other methods that change the stock.
    /// </summary>
    public void Clear()
    {
        m_items.Clear();
        m_itemTypes.Clear();
    }

    public void Update(TItem item)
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
    public TItem? GetItem(string itemId) => m_items.GetValueOrNull(itemId);

    protected abstract string IdOf(TItem item);

    void Store(TItem item)
    {
        string id = IdOf(item);
        // Checked before the record is stored, as the id would be known afterwards. With A and B
        // in stock, a new record for A leaves the order A, B.
        if (!m_items.ContainsKey(id)) m_itemTypes.Add(id);
        m_items[id] = item;
    }
}
