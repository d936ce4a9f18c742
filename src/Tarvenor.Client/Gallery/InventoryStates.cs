/*
 * Shows the inventory as it looks when opened for a purpose. Each Choose sets the InventoryContext
 * of the shared state model and adds what that purpose needs: a chosen building for the speed-up,
 * or the resources and amounts for a shortage.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Gallery;

// The inventory when it is open for a purpose.

[SceneBuilder("Dialog.Inventory.Work")]
sealed class InventoryForWork : InventoryScene
{
    protected override void Choose()
    {
        SampleCity.Choose(UiBuildingType.Treasury);
        UiView.Data.StateModel.InventoryContext = UiInventoryContext.SpeedUpBuilding;
    }
}

[SceneBuilder("Dialog.Inventory.Missing")]
sealed class InventoryForResources : InventoryScene
{
    protected override void Choose()
    {
        var state = UiView.Data.StateModel;
        state.InventoryContext = UiInventoryContext.ResourceRequired;
        state.AddInventoryResource(UiResourceType.Gold, 41_000);
        state.AddInventoryResource(UiResourceType.Brick, 12_400);
        state.AddInventoryResource(UiResourceType.Food, 9_000);
    }
}
