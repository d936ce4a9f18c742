/*
 * Lists the inventory screens for the benchmarks. The three overlays about amounts are pushed over
 * the open inventory, and AskHowMany gives them their item through the shared selection model.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The inventory and its overlays.</summary>
sealed class InventoryOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Inventory", ShowInventory),
        new("Dialog.TimeBoosts", () => Show(DialogType.TimeBoosts)),
        new("Overlay.UseMultipleItems", () => AskHowMany(OverlayType.UseMultipleItems, "ITEM_GOLD_10000"), ShowInventory),
        new("Overlay.CombineItems", () => AskHowMany(OverlayType.CombineItems, "ITEM_CHEST_CRAFTING"), ShowInventory),
        new("Overlay.BuyMultipleCraftingMaterial", () => AskHowMany(OverlayType.BuyMultipleCraftingMaterial, "ITEM_GOLD_10000"), ShowInventory),
    ];

    static void ShowInventory() => Show(DialogType.Inventory);

    /// <summary>
    /// The item must be stored before the push, so that the overlay finds it when it opens. The
    /// callback only returns true, so confirming uses up nothing here.
    /// </summary>
    static void AskHowMany(OverlayType type, string item)
    {
        UiView.SelectionModel.ItemTargetId = item;
        UiView.SelectionModel.UseMultipleItemsOverlayData.Set(item, (_, _) => true, null);
        Push(type);
    }
}
