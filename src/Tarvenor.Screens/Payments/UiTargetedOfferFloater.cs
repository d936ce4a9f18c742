/*
 * Shows the icon and the remaining time of the player's first targeted offer, and opens the
 * default shop with that offer selected. UpdateVisuals does the drawing, both on content updates,
 * requested every second from the first frame on, and when the targeted offers change. It ends by
 * updating the visibility, for which IsEnabled asks whether there is an offer.
 * UiPaymentLimitedOffersFloater makes the opposite check, so the two are not enabled together.
 */
using Tarvenor.Core;
using Tarvenor.Model.Payments;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A floater for the player's targeted offer, with a countdown to its end.</summary>
public sealed class UiTargetedOfferFloater : UiFloater
{
    [Authored] public UiIcon m_icon;

    [Inject] public TargetedOfferModelChangedSignal TargetedOfferModelChangedSignal { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    /// <summary>
    /// A disabled shop overrules the base class, because a click would lead into that shop.
    /// </summary>
    public override bool ShouldBeActive => !Data.FeatureFlagDataProvider.IsShopDisabled() && base.ShouldBeActive;

    public override bool IsEnabled() => Data.TargetedOfferDataProvider.HasFirstTargetedOffer();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateVisuals();
    }

    public override bool OnClick(UiButton button)
    {
        // The offer may have gone since the last update; the click then opens nothing but still
        // returns true.
        if (Data.TargetedOfferDataProvider.GetFirstTargetedOffer() is not { } offer) return true;
        // Set before the signal, so that its listeners already find the selection. If the product,
        // its info or the id is missing, the selection becomes empty and does not keep an earlier
        // offer.
        SelectionModel.SelectedOfferBackendProductId = offer.product?.additionalInfo?.id ?? "";
        OpenShopSignal.Dispatch(PaymentOfferType.None, TvPaymentModel.SHOP_TAG_DEFAULT);
        return true;
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        TargetedOfferModelChangedSignal.AddListener(UpdateVisuals);
        // Settles only the visibility; the caption and icon follow with the first content update
        // or model change.
        UpdateVisibility();
    }

    protected override void PreDestruct()
    {
        TargetedOfferModelChangedSignal.RemoveListener(UpdateVisuals);
        base.PreDestruct();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    void UpdateVisuals()
    {
        m_caption!.Value = UiTextTools.FormatRemainingTime(Data.TargetedOfferDataProvider.GetFirstTargetedOfferRemaining(), twoParts: true);
        if (Data.TargetedOfferDataProvider.GetFirstTargetedOffer() is { } offer) ShowFeaturedItem(offer);
        // Runs without an offer too, so that the floater can disappear when the last one is gone.
        UpdateVisibility();
    }

    void ShowFeaturedItem(Resp.PersonalOfferData offer)
    {
        // A featured item takes precedence over the first gift. With neither, the icon stays as it
        // was.
        if (offer.GetFirstFeaturedItem() is { } reward) m_icon.SetReward(reward.category, reward.type);
        else if (offer.product?.additionalInfo?.generatesGifts is [var gift, ..]) m_icon.SetGift(gift.type);
    }
}
