/*
 * Opens the inventory and its overlays for buying, combining and using several items. These
 * dialogs get no context of their own, so Choose leaves what they need in shared state: the item
 * in SelectionModel, and the purpose of the inventory, with the resources that are missing, in
 * StateModel. InventorySample sets nothing and shows the inventory as it opens by default.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Gallery.Screens;

[Preview("Overlay.BuyMultipleCraftingMaterial")]
sealed class BuyMultipleItemsSample : WindowSample<BuyMultipleItemsScene>
{
    /// <summary>
    /// Takes whichever crafting material comes first, so the sample does not depend on an id, but
    /// the category must hold at least one item.
    /// </summary>
    protected override void Choose() =>
        UiView.SelectionModel.UseMultipleItemsOverlayData.Set(UiView.Data.ItemsDataProvider.GetAllItems(UiItemCategory.CraftingMaterials)[0].itemId,
            null, null);
}

[Preview("Overlay.CombineItems")]
sealed class CombineItemsSample : WindowSample<CombineItemsScene>
{
    protected override void Choose() => UiView.SelectionModel.ItemTargetId = "ITEM_CHEST_SILVER";
}

[Preview("Dialog.Inventory")]
sealed class InventorySample : WindowSample<InventoryScene>;

[Preview("Overlay.UseMultipleItems")]
sealed class UseMultipleItemsSample : WindowSample<UseMultipleItemsScene>
{
    protected override void Choose() => UiView.SelectionModel.UseMultipleItemsOverlayData.Set("ITEM_GOLD_10000", null, null);
}

[SceneBuilder("Dialog.Inventory.Work")]
sealed class InventoryForWork : WindowSample<InventoryScene>
{
    protected override void Choose()
    {
        // Speeding up needs a building to work on, so the treasury is selected along with the
        // context.
        SampleCity.Choose(UiBuildingType.Treasury);
        UiView.Data.StateModel.InventoryContext = UiInventoryContext.SpeedUpBuilding;
    }
}

[SceneBuilder("Dialog.Inventory.Missing")]
sealed class InventoryForResources : WindowSample<InventoryScene>
{
    protected override void Choose()
    {
        var state = UiView.Data.StateModel;
        state.InventoryContext = UiInventoryContext.ResourceRequired;
        // Each call adds one resource to those asked for, so the dialog opens for gold, brick and
        // food together.
        state.AddInventoryResource(UiResourceType.Gold, 41_000);
        state.AddInventoryResource(UiResourceType.Brick, 12_400);
        state.AddInventoryResource(UiResourceType.Food, 9_000);
    }
}

[SceneBuilder("Dialog.Inventory.CraftingMaterials")]
sealed class InventoryForCrafting : WindowSample<InventoryScene>
{
    protected override void Choose()
    {
        var state = UiView.Data.StateModel;
        state.InventoryContext = UiInventoryContext.CraftingMaterialRequired;
        // Materials use the same list as the resources above; the context set before tells the
        // dialog to treat them as crafting materials.
        state.AddInventoryResource(UiResourceType.CraftingMaterialOreEpic, 10);
        state.AddInventoryResource(UiResourceType.CraftingMaterialMysticalEpic, 10);
    }
}
