/*
 * Refills the list on each content update with one entry per key of the required resources, and
 * lets `Fulfilled` ask the shown entries whether each has enough; an empty list counts as not
 * fulfilled.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Lists the required resources.</summary>
public sealed class UiInventoryResourceProgress : UiList
{
    /// <summary>Whether there is enough of all of them.</summary>
    public bool Fulfilled => m_activeEntryObjects.Count > 0 && m_activeEntryObjects.TrueForAll(static entry => ((UiInventoryResource)entry).Fulfilled);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        BeginRefill();
        foreach (var type in Data.StateModel.InventoryRequiredResources.Keys) ((UiInventoryResource)AddEntry()).SetResourceType(type);
        EndRefill();
        base.UpdateContent(updateType);
    }
}
