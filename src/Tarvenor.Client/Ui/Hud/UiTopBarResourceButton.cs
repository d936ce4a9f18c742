/*
 * Routes a click on a resource cell by the authored resource type. OnFirstFrame registers OnClick,
 * which sends at most one signal and reports through its result whether it sent one.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// <summary>Opens the shop for the premium currency, and the inventory for any other resource.</summary>
public sealed class UiTopBarResourceButton : UiView
{
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public UiResourceType m_resource;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        // Must stay ahead of the branches below: both alliance currencies would otherwise fall
        // into the else branch and open the inventory.
        if (m_resource is UiResourceType.AllianceCoin or UiResourceType.AllianceToken) return false;
        if (m_resource == UiResourceType.Ankh) OpenShopSignal.Dispatch(PaymentOfferType.None, "");
        else OpenInventorySignal.Dispatch(UiInventoryContext.ResourceType, m_resource, false, 1);
        return true;
    }
}
