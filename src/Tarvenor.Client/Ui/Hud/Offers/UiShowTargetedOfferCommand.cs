/*
 * Queues the payment dialog if the shop is enabled and an unseen personal offer exists. The queue
 * gets PutOfferFirst to prepare the selection and IsAllSeen as a test.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Offers;

/// <summary>Queues the shop to open at the next idle moment if there is an unseen personal offer.</summary>
public sealed class UiShowTargetedOfferCommand : Command
{
    [Inject] public ITargetedOfferDataProvider TargetedOfferDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        if (!FeatureFlagDataProvider.IsShopDisabled() && !IsAllSeen()) PopupAutoOpener.Enqueue(DialogType.Payment, PutOfferFirst, IsAllSeen);
    }

    bool IsAllSeen() => !TargetedOfferDataProvider.HasUnseenTargetedOffer();

    void PutOfferFirst()
    {
        (SelectionModel.PaymentOfferType, SelectionModel.UsedShopTag) = (PaymentOfferType.None, TvPaymentModel.SHOP_TAG_DEFAULT);
        // The offer is looked up when the callback runs, because the one that was unseen at
        // queueing may have changed by then. If offer, product or id is missing, the fallback
        // still replaces the earlier selection.
        SelectionModel.SelectedOfferBackendProductId = TargetedOfferDataProvider.GetUnseenTargetedOffer()?.product?.additionalInfo?.id ?? "";
    }
}
