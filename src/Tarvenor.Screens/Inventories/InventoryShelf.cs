using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Selects and sorts the items of a category, and filters them by the purpose for which the inventory is open.</summary>
public sealed class InventoryShelf(IUiLogicData data, IUiSelectionModel selection)
{
    /// <summary>All items of the category in display order, owned or not.</summary>
    public IEnumerable<Resp.ItemData> Extract(UiItemCategory category)
    {
        if (data.StateModel.InventoryContext == UiInventoryContext.TimeBoostItem)
            return data.ItemsDataProvider.GetBoostItems(data.StateModel.InventoryTimeBoostsContext) ?? [];
        IEnumerable<Resp.ItemData> items = data.ItemsDataProvider.GetAllItems(category);
        return category switch
        {
            // locked chests first, then keys, then the others in their usual order
            UiItemCategory.Chest => items.Concat(
                data.FeatureFlagDataProvider.IsCraftingEnabled() ? data.ItemsDataProvider.GetAllItems(UiItemCategory.BoostChest) : [])
                .Concat(data.ItemsDataProvider.GetAllItems(UiItemCategory.Key))
                .OrderBy(item => data.ItemsDataProvider.HasDependency(item.itemId) ? 0 : IsKey(item.itemId) ? 1 : 2),
            UiItemCategory.CraftingMaterials => items.Order(new ResourceItemComparer(data.StartupDataModel, data.ItemsDataProvider)),
            _ => items,
        };
    }

    /// <summary>Whether the item is listed.</summary>
    public bool IsShown(string itemId)
    {
        var items = data.ItemsDataProvider;
        if (items.IsFreeSpeedupItem(itemId) || items.GetAvailableAmount(itemId) == 0 && (!items.IsBuyable(itemId) || IsKey(itemId) && !OpensSomething(itemId)))
            return false;
        return data.StateModel.InventoryContext == UiInventoryContext.TimeBoostItem || !items.IsBoostItem(itemId) && Serves(itemId);
    }

    /// <summary>A chest that the player has, and that needs no key.</summary>
    public bool OpensAtOnce(string itemId) => data.ItemsDataProvider.GetItemCategory(itemId) is UiItemCategory.Chest or UiItemCategory.BoostChest
        && data.ItemsDataProvider.GetAvailableAmount(itemId) > 0 && !data.ItemsDataProvider.HasDependency(itemId);

    bool IsKey(string itemId) => data.ItemsDataProvider.GetItemCategory(itemId) == UiItemCategory.Key;

    /// <summary>Keys are only sold to players who have a chest for them.</summary>
    bool OpensSomething(string key) => data.ItemsDataProvider.GetAllItems(UiItemCategory.Chest)
        .Exists(chest => data.ItemsDataProvider.GetAvailableAmount(chest.itemId) > 0 && data.ItemsDataProvider.GetRequiredKey(chest.itemId, out _) == key);

    bool Serves(string itemId)
    {
        var items = data.ItemsDataProvider;
        var context = data.StateModel.InventoryContext;
        if (InventoryPurpose.Of(context)?.Effect is { } effect) return items.IsOfEffect(itemId, effect);
        return context switch
        {
            UiInventoryContext.GuardianMaterial =>
                items.IsGuardianMaterialChestOfType(itemId, data.GuardianDataProvider.GetGuardianType(selection.SelectedGuardian.m_guardianId ?? "")),
            UiInventoryContext.ResourceRequired or UiInventoryContext.ResourceType => Required(itemId) != null,
            UiInventoryContext.CraftingMaterialRequired => data.CityResourcesDataProvider.GetValue(items.GetResourceType(itemId)) < Required(itemId),
            _ => true,
        };
    }

    int? Required(string itemId) =>
        data.StateModel.InventoryRequiredResources.TryGetValue(data.ItemsDataProvider.GetResourceType(itemId), out int amount) ? amount : null;
}
