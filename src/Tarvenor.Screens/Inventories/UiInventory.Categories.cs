/*
 * Translates the context in which the inventory is open into the item category to list.
 * GetItemCategory reads the context from the state model on each call and falls back to the
 * selected category if the table has no entry for it.
 */
namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The item category that each purpose shows.</summary>
public sealed partial class UiInventory
{
    /// <summary>
    /// An entry wins over the selected tab even if its value is Invalid, as for TimeBoostItem;
    /// InventoryShelf.Extract answers that context before it uses the category. SpeedUpMarch leads
    /// to War, unlike the other speed-ups. A context left out here would show the selected tab's
    /// category without any error.
    /// </summary>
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

    /// <summary>The category of the purpose; without a purpose, that of the tab that the player has selected.</summary>
    public static UiItemCategory GetItemCategory() => s_categoriesByContext.GetValueOrDefault(Data.StateModel.InventoryContext, SelectionModel.ItemCategory);
}
