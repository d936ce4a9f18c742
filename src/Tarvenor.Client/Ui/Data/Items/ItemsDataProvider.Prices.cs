/*
 * Looks up prices in the store's own list first and falls back to the single cost in the item's
 * definition.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Items;

/// <summary>What items cost. Where a store has no price of its own, that of the item counts.</summary>
public sealed partial class ItemsDataProvider
{
    public List<Shr.Cost>? GetCosts(string itemId, UiItemStoreType store) => StartupDataModel.GetCosts(itemId, store);

    public int GetCostAtIndex(string itemId, int index, UiItemStoreType store)
    {
        if (GetCosts(itemId, store) is { } costs && index < costs.Count) return costs[index].amount;
        // The definition has one cost, so it can stand in for index 0 only; later places answer 0.
        return index == 0 ? Definition(itemId)?.cost?.amount ?? 0 : 0;
    }

    public int GetCost(string itemId, UiResourceType resource, UiItemStoreType store)
    {
        if (StartupDataModel.GetCost(itemId, resource, store) is { } price) return price.amount;
        // The item's own cost counts only if it is in the resource asked for.
        return Definition(itemId)?.cost is { } cost && cost.resourceName == UiEnumHelper.Convert(resource) ? cost.amount : 0;
    }

    /// <summary>
    /// Needs both the flag and a price in Ankh; a price in another resource is not enough.
    /// </summary>
    public bool IsBuyable(string itemId) => Definition(itemId) is { buyable: true } && GetCost(itemId, UiResourceType.Ankh, UiItemStoreType.Default) > 0;
}
