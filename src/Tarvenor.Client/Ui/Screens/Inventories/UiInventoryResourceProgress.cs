using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// Lists what is missing. When there is enough of everything, the player goes back to where he needed it.
public sealed class UiInventoryResourceProgress : UiList
{
    const string MISSING_RESOURCES_KEY = "base.buildings.insuficientresources", MISSING_MATERIALS_KEY = "base.crafting.missing_materials";

    bool m_isRefilling;

    [Authored] public Text m_title;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        m_isRefilling = true;
        BeginRefill();
        foreach (var type in Data.StateModel.InventoryRequiredResources.Keys) ((UiInventoryResource)AddEntry()).SetResourceType(type);
        EndRefill();
        m_isRefilling = false;
        if (Data.StateModel.InventoryRequiredResources.Keys.FirstOrDefault(UiResourceType.Invalid) is var first and not UiResourceType.Invalid)
            m_title.Value = UiTextTools.Localize(UiEnumHelper.IsCraftingMaterial(first) ? MISSING_MATERIALS_KEY : MISSING_RESOURCES_KEY);
        base.UpdateContent(updateType);
    }

    public void NotifyFulfilled()
    {
        // two rows can be fulfilled by one push; the second one finds the inventory closed
        if (!m_isRefilling && IsActiveAndEnabled && m_activeEntryObjects.TrueForAll(entry => ((UiInventoryResource)entry).Fulfilled)) DialogManager?.GoBack();
    }
}
