using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// Lists the required resources. Returns to the previous screen when there is enough of all of them.
public sealed class UiInventoryResourceProgress : UiList
{
    bool m_isRefilling;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        m_isRefilling = true;
        BeginRefill();
        foreach (var type in Data.StateModel.InventoryRequiredResources.Keys) ((UiInventoryResource)AddEntry()).SetResourceType(type);
        EndRefill();
        m_isRefilling = false;
        base.UpdateContent(updateType);
    }

    public void NotifyFulfilled()
    {
        // one push can fulfil two rows; the inventory is closed already when the second one reports it
        if (!m_isRefilling && IsActiveAndEnabled && m_activeEntryObjects.TrueForAll(entry => ((UiInventoryResource)entry).Fulfilled)) DialogManager?.GoBack();
    }
}
