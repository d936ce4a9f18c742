/*
 * Leads the player from a lacking resource to a place where he can get it. `SetResourceType` or
 * `UpdateResourceFromStateModel` chooses the resource and writes caption and picture; a click then
 * opens the shop for ankhs and the inventory for anything else. The amounts come from the required
 * resources in `Data.StateModel`, which are read again at the click.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Opens the inventory with the items that provide a missing resource.</summary>
public sealed class UiOpenInventoryButton : UiView
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;
    [Authored] public UiResourceType m_resourceType = UiResourceType.Gold;
    [Authored] public UiInventoryContext m_inventoryContext = UiInventoryContext.ResourceRequired;

    /// <summary>Raised after the inventory was asked to open. Its answer chooses the click sound.</summary>
    public event UiButton.CbClick? OnClickEvent;

    public void SetResourceType(UiResourceType type)
    {
        m_resourceType = type;
        // With 3 resources missing the caption uses the general word for resources, given the
        // number 3; with 1 or 0 it names `type` itself.
        int missing = Data.StateModel.GetRequiredResourceCount();
        m_look.Caption!.Value = UiTextTools.Fill("base.label.get_x",
            missing > 1 ? UiTextTools.Localize("base.ui.resource", true, missing) : UiTextTools.GetResourceTypeName(type));
        if (m_look.Picture is { } picture) picture.Sprite = Art.Glyph(Art.Of(type));
    }

    /// <summary>Selects the first missing resource. Returns false if none is missing.</summary>
    public bool UpdateResourceFromStateModel()
    {
        foreach (var type in Enum.GetValues<UiResourceType>())
        {
            // The order of the enum decides which missing resource comes first. Ankhs are passed
            // over here, so only `SetResourceType` or the authored value can lead to the shop.
            if (type is UiResourceType.Invalid or UiResourceType.Ankh || Data.StateModel.IsAffordable(type)) continue;
            SetResourceType(type);
            return true;
        }
        return false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        // This branch returns before `OnClickEvent`, so its handlers do not hear of clicks that
        // open the shop.
        if (m_resourceType == UiResourceType.Ankh)
        {
            OpenShopSignal.Dispatch(PaymentOfferType.None, "");
            return true;
        }
        // Must come before the dispatch, so that the state model already holds the inventory
        // resources when the inventory is asked to open.
        Data.StateModel.SetInventoryResourcesFromRequiredResources();
        OpenInventorySignal.Dispatch(m_inventoryContext, m_resourceType, false, Data.StateModel.GetRequiredResource(m_resourceType));
        // With several handlers the answer of the last one counts; with none the click is taken as
        // successful.
        return OnClickEvent?.Invoke(button) ?? true;
    }
}
