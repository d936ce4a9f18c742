using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Data.Items;

/// <summary>Maps item categories to the tabs of the inventory and back.</summary>
public static class InventoryTabs
{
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

    /// <summary>Boosts lie among the chests as soon as there is crafting, whose materials take their place.</summary>
    static bool IsCraftingEnabled => UiView.Data.FeatureFlagDataProvider.IsCraftingEnabled();

    /// <summary>The tab on which items of the category lie; `Invalid` for none.</summary>
    public static UiActionButtonType GetActionButtonType(UiItemCategory category)
    {
        if (category == UiItemCategory.BoostChest && IsCraftingEnabled) category = UiItemCategory.Chest;
        int at = Array.FindIndex(s_tabs, tab => tab.Category == category);
        return at < 0 ? UiActionButtonType.Invalid : s_tabs[at].Tab;
    }

    /// <summary>`All` if the button is no tab of the inventory.</summary>
    public static UiItemCategory GetItemCategory(UiActionButtonType tab)
    {
        if (tab == UiActionButtonType.InventoryCategoryBoostChest && IsCraftingEnabled) return UiItemCategory.Chest;
        int at = Array.FindIndex(s_tabs, entry => entry.Tab == tab);
        return at < 0 ? UiItemCategory.All : s_tabs[at].Category;
    }
}
