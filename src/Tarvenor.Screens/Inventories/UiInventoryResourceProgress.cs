using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// Lists what is missing. When there is enough of everything, the player goes back to where he needed it.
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
        // two rows can be fulfilled by one push; the second one finds the inventory closed
        if (!m_isRefilling && IsActiveAndEnabled && m_activeEntryObjects.TrueForAll(entry => ((UiInventoryResource)entry).Fulfilled)) DialogManager?.GoBack();
    }
}
