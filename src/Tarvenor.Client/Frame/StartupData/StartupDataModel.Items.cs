/*
 * Looks up items by id, item category and boost category, and their prices by store. IndexItems
 * fills the three dictionaries from the server's items and then from the crafting materials, which
 * it makes into items through CraftingMaterialItems. Those take their prices from the resource
 * definitions, so IndexResources must run before IndexItems. IndexPackages asks for prices through
 * GetCost and must run after it.
 */
using Tarvenor.Model;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Frame.StartupData;

/// <summary>Items and their prices in each store.</summary>
public sealed partial class StartupDataModel
{
    /// <summary>
    /// One object shared by the spy cost getters that fall back on it, so callers must not change
    /// it.
    /// </summary>
    static readonly Shr.Cost s_defaultCost = new();

    readonly Dictionary<string, Resp.ItemData> m_itemsById = [];
    readonly Dictionary<UiItemCategory, List<Resp.ItemData>> m_itemsByCategory = [];
    readonly Dictionary<UiBoostCategory, List<Resp.ItemData>> m_itemsByBoostCategory = [];

    public Resp.ItemData? GetItem(string? itemId) => itemId == null ? null : m_itemsById.GetValueOrDefault(itemId);
    public IReadOnlyDictionary<string, Resp.ItemData> GetItems() => m_itemsById;
    public List<Resp.ItemData>? GetItemsByCategory(UiItemCategory category) => m_itemsByCategory.GetValueOrDefault(category);
    public List<Resp.ItemData>? GetBoostItemsByCategory(UiBoostCategory category) => m_itemsByBoostCategory.GetValueOrDefault(category);
    public bool BoostItemsAvailable(UiBoostCategory category) => GetBoostItemsByCategory(category) is { Count: > 0 };

    /// <summary>None if the store does not have the item.</summary>
    public List<Shr.Cost>? GetCosts(string? itemId, UiItemStoreType store)
    {
        // An item may have several prices in one store, one for each resource, say. An unknown
        // item leaves the list null, and a store without a price leaves it empty; both come out as
        // null below.
        var prices = GetItem(itemId)?.storeCost.Where(price => UiEnumHelper.Convert(price.storeType) == store && price.cost != null)
            .Select(price => price.cost!).ToList();
        return prices is { Count: > 0 } ? prices : null;
    }

    public Shr.Cost? GetCost(string? itemId, UiResourceType resource, UiItemStoreType store)
    {
        var (name, storeType) = (UiEnumHelper.Convert(resource), UiEnumHelper.Convert(store));
        // Null if the item is unknown or has no price in this resource at this store. Of several
        // that match, the first counts.
        return GetItem(itemId)?.storeCost.Find(price => price.storeType == storeType && price.cost?.resourceName == name)?.cost;
    }

    public Shr.Cost GetSpyBaseCost() => m_staticData.spyBaseCost ?? s_defaultCost;
    public Shr.Cost GetSpyDifferenceCost() => m_staticData.spyDifferenceCost ?? s_defaultCost;
    public Shr.Cost GetSpyMinCost() => m_staticData.spyMinCost ?? s_defaultCost;
    public int GetObeliskShieldCost() => m_staticData.shieldCost?.amount ?? 0;
    public int GetObeliskRandomTeleportCost() => m_staticData.randomTeleportCost?.amount ?? 0;
    public int GetAnkhsConfirmationThreshold() => m_staticData.ankhsConfirmationThreshold;
    public bool IsKnownShopTag(string tag) => m_staticData.availablePaymentOfferTags.Contains(tag, StringComparer.OrdinalIgnoreCase);

    void IndexItems()
    {
        // IndexItem appends to the category lists, so a second load without clearing would leave
        // the old items in them.
        m_itemsById.Clear();
        m_itemsByCategory.Clear();
        m_itemsByBoostCategory.Clear();
        Records.Apply(this, m_staticData.itemData, IndexItem);
        Records.Apply(this, CraftingMaterialItems(), IndexItem);
    }

    void IndexItem(Resp.ItemData item)
    {
        // A later item with the same id takes the place of the earlier one, so a crafting material
        // wins over an item from itemData.
        m_itemsById[item.itemId] = item;
        Group(m_itemsByCategory, UiEnumHelper.Convert(item.itemCategory)).Add(item);
        // Items without modifier metadata get INVALID and so enter no boost list.
        var boost = UiEnumHelper.Convert(item.modifierMetadata?.boostCategory ?? Shr.BoostCategory.BoostCategory_INVALID);
        if (boost != UiBoostCategory.INVALID) Group(m_itemsByBoostCategory, boost).Add(item);
    }

    /// <summary>
    /// Gives the group for the key and first makes an empty one if there is none, so callers can
    /// add to it at once.
    /// </summary>
    static List<T> Group<TKey, T>(Dictionary<TKey, List<T>> groups, TKey key) where TKey : notnull =>
        groups.TryGetValue(key, out var group) ? group : groups[key] = [];
}
