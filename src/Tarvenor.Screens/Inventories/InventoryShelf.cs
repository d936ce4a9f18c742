using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Inventories;

/// Chooses what the inventory lists: the items of a category in their order, and of them those that serve the purpose.
public sealed class InventoryShelf(IUiLogicData data, IUiSelectionModel selection)
{
    /// Everything on the shelf, owned or not.
    public IEnumerable<Resp.ItemData> Extract(UiItemCategory category)
    {
        if (data.StateModel.InventoryContext == UiInventoryContext.TimeBoostItem)
            return data.ItemsDataProvider.GetBoostItems(data.StateModel.InventoryTimeBoostsContext) ?? [];
        IEnumerable<Resp.ItemData> items = data.ItemsDataProvider.GetAllItems(category);
        return category switch
        {
            // what needs a key comes first, then the keys; else the order stays
            UiItemCategory.Chest => items.Concat(
                data.FeatureFlagDataProvider.IsCraftingEnabled() ? data.ItemsDataProvider.GetAllItems(UiItemCategory.BoostChest) : [])
                .Concat(data.ItemsDataProvider.GetAllItems(UiItemCategory.Key))
                .OrderBy(item => data.ItemsDataProvider.HasDependency(item.itemId) ? 0 : IsKey(item.itemId) ? 1 : 2),
            UiItemCategory.CraftingMaterials => items.Order(new ResourceItemComparer(data.StartupDataModel, data.ItemsDataProvider)),
            _ => items,
        };
    }

    /// Whether the item has a row now.
    public bool IsShown(string itemId)
    {
        var items = data.ItemsDataProvider;
        if (items.IsFreeSpeedupItem(itemId) || items.GetAvailableAmount(itemId) == 0 && (!items.IsBuyable(itemId) || IsKey(itemId) && !OpensSomething(itemId)))
            return false;
        return data.StateModel.InventoryContext == UiInventoryContext.TimeBoostItem || !items.IsBoostItem(itemId) && Serves(itemId);
    }

    /// A chest that the player has, and that needs no key.
    public bool OpensAtOnce(string itemId) => data.ItemsDataProvider.GetItemCategory(itemId) is UiItemCategory.Chest or UiItemCategory.BoostChest
        && data.ItemsDataProvider.GetAvailableAmount(itemId) > 0 && !data.ItemsDataProvider.HasDependency(itemId);

    bool IsKey(string itemId) => data.ItemsDataProvider.GetItemCategory(itemId) == UiItemCategory.Key;

    /// Nobody should buy a key for a chest that he does not have.
    bool OpensSomething(string key) => data.ItemsDataProvider.GetAllItems(UiItemCategory.Chest)
        .Exists(chest => data.ItemsDataProvider.GetAvailableAmount(chest.itemId) > 0 && data.ItemsDataProvider.GetRequiredKey(chest.itemId, out _) == key);

    bool Serves(string itemId)
    {
        var items = data.ItemsDataProvider;
        return data.StateModel.InventoryContext switch
        {
            UiInventoryContext.GuardianXp => items.IsOfEffect(itemId, UiItemEffectType.Xp),
            UiInventoryContext.ResurrectGuardian => items.IsOfEffect(itemId, UiItemEffectType.GuardianResurrect),
            UiInventoryContext.GuardianMaterial =>
                items.IsGuardianMaterialChestOfType(itemId, data.GuardianDataProvider.GetGuardianType(selection.SelectedGuardian.m_guardianId ?? "")),
            UiInventoryContext.SpeedUpMarch => items.IsOfEffect(itemId, UiItemEffectType.RelativeSpeedUp),
            UiInventoryContext.ShieldUp => items.IsOfEffect(itemId, UiItemEffectType.ActivateShield),
            UiInventoryContext.ResourceRequired or UiInventoryContext.ResourceType => Required(itemId) != null,
            UiInventoryContext.CraftingMaterialRequired => data.CityResourcesDataProvider.GetValue(items.GetResourceType(itemId)) < Required(itemId),
            _ => true,
        };
    }

    int? Required(string itemId) =>
        data.StateModel.InventoryRequiredResources.TryGetValue(data.ItemsDataProvider.GetResourceType(itemId), out int amount) ? amount : null;
}
