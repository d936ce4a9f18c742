using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// Lists the required resources.
public sealed class UiInventoryResourceProgress : UiList
{
    /// Whether there is enough of all of them.
    public bool Fulfilled => m_activeEntryObjects.Count > 0 && m_activeEntryObjects.TrueForAll(static entry => ((UiInventoryResource)entry).Fulfilled);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        BeginRefill();
        foreach (var type in Data.StateModel.InventoryRequiredResources.Keys) ((UiInventoryResource)AddEntry()).SetResourceType(type);
        EndRefill();
        base.UpdateContent(updateType);
    }
}
