/*
 * Orders items by the resource that each one stands for: rarity decides, and the crafting material
 * type breaks ties. Items with equal rarity and type compare as 0.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Sorts crafting materials by rarity, the common ones first, and then by kind.</summary>
public sealed class ResourceItemComparer(StartupDataModel startupDataProvider, IItemsDataProvider itemsDataProvider) : IComparer<Resp.ItemData>
{
    public int Compare(Resp.ItemData? x, Resp.ItemData? y)
    {
        // Neither item may be null, since both ids are read without a check.
        var (first, second) = (itemsDataProvider.GetResourceType(x!.itemId), itemsDataProvider.GetResourceType(y!.itemId));
        int order = CompareByRarity(first, second);
        return order != 0 ? order : CompareByType(first, second);
    }

    /// <summary>
    /// The numeric values set the order: 1 against 3 gives -2, which puts x first.
    /// </summary>
    int CompareByRarity(UiResourceType x, UiResourceType y) => startupDataProvider.GetResourceRarity(x) - startupDataProvider.GetResourceRarity(y);
    static int CompareByType(UiResourceType x, UiResourceType y) => UiEnumHelper.GetCraftingMaterialType(x) - UiEnumHelper.GetCraftingMaterialType(y);
}
