namespace Tarvenor.Ui.Screens.Inventories;

/// Which shelf of the inventory a tab or a purpose shows.
public sealed partial class UiInventory
{
    const UiActionButtonType NO_TAB = UiActionButtonType.Invalid;

    static readonly Dictionary<UiInventoryContext, UiItemCategory> s_categoriesByContext = new()
    {
        [UiInventoryContext.SpeedUpBuilding] = UiItemCategory.Speedup,
        [UiInventoryContext.SpeedUpTrain] = UiItemCategory.Speedup,
        [UiInventoryContext.SpeedUpHeal] = UiItemCategory.Speedup,
        [UiInventoryContext.SpeedUpCeremony] = UiItemCategory.Speedup,
        [UiInventoryContext.GuardianXp] = UiItemCategory.Special,
        [UiInventoryContext.ResourceRequired] = UiItemCategory.Resource,
        [UiInventoryContext.ResourceType] = UiItemCategory.Resource,
        [UiInventoryContext.SpeedUpMarch] = UiItemCategory.War,
        [UiInventoryContext.ResurrectGuardian] = UiItemCategory.Special,
        [UiInventoryContext.GuardianMaterial] = UiItemCategory.Chest,
        [UiInventoryContext.SpeedUpDivinePower] = UiItemCategory.Speedup,
        [UiInventoryContext.TimeBoostItem] = UiItemCategory.Invalid,
        [UiInventoryContext.ShieldUp] = UiItemCategory.War,
        [UiInventoryContext.SpeedUpCrafting] = UiItemCategory.Speedup,
        [UiInventoryContext.CraftingMaterialRequired] = UiItemCategory.CraftingMaterials,
    };

    static readonly (UiActionButtonType Tab, UiItemCategory Category)[] s_tabs =
    [
        (UiActionButtonType.InventoryCategorySpeedUps, UiItemCategory.Speedup),
        (UiActionButtonType.InventoryCategoryChest, UiItemCategory.Chest),
        (UiActionButtonType.InventoryCategoryResource, UiItemCategory.Resource),
        (UiActionButtonType.InventoryCategorySpecial, UiItemCategory.Special),
        (UiActionButtonType.InventoryCategoryWar, UiItemCategory.War),
        (UiActionButtonType.InventoryCategoryBoostChest, UiItemCategory.BoostChest),
        (UiActionButtonType.InventoryCraftingMaterials, UiItemCategory.CraftingMaterials),
    ];

    /// Boosts lie among the chests as soon as there is crafting, whose materials take their place.
    static bool IsCraftingEnabled => Data.FeatureFlagDataProvider.IsCraftingEnabled();

    /// The tab on which items of the category lie; `Invalid` for none.
    public static UiActionButtonType GetActionButtonType(UiItemCategory category)
    {
        if (category == UiItemCategory.BoostChest && IsCraftingEnabled) category = UiItemCategory.Chest;
        int at = Array.FindIndex(s_tabs, tab => tab.Category == category);
        return at < 0 ? NO_TAB : s_tabs[at].Tab;
    }

    /// `All` if the button is no tab of the inventory.
    public static UiItemCategory GetItemCategory(UiActionButtonType tab)
    {
        if (tab == UiActionButtonType.InventoryCategoryBoostChest && IsCraftingEnabled) return UiItemCategory.Chest;
        int at = Array.FindIndex(s_tabs, entry => entry.Tab == tab);
        return at < 0 ? UiItemCategory.All : s_tabs[at].Category;
    }

    /// What is shown now: the purpose decides, else the player.
    public static UiItemCategory GetItemCategory() => s_categoriesByContext.GetValueOrDefault(Data.StateModel.InventoryContext, SelectionModel.ItemCategory);
}
