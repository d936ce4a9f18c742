/*
 * Turns the action text of a campaign into navigation: the shop or the inventory opens, and a text
 * that matches no case does nothing.
 */
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Campaigns;

/// <summary>Leads where the accepted campaign points. Most point nowhere.</summary>
public sealed class CrmCallToActionTriggeredCommand : Command
{
    [Inject] public string CallToAction { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    public override void Execute()
    {
        switch (CallToAction)
        {
            case CrmStaticData.CallToAction.OPEN_SHOP_DIAMONDS or CrmStaticData.CallToAction.OPEN_SHOP_PACKAGES:
                // Diamonds and packages lead to the same call, without an offer type or a further
                // text.
                OpenShopSignal.Dispatch(PaymentOfferType.None, "");
                break;
            case CrmStaticData.CallToAction.OPEN_INVENTORY:
                DialogType.Inventory.OpenDialog(closeOthers: true);
                break;
        }
    }
}
