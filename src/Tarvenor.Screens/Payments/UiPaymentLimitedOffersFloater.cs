/*
 * Shows a countdown to the earliest end among the default shop's products and opens that shop on a
 * click. Refresh runs at construction, on product updates for the default shop tag and on changes
 * of the targeted offers. It stores its result in m_isVisible, which IsEnabled combines with
 * checks made at the time of the call. When the countdown runs out, a new product list is
 * requested, and the next update signal for that tag leads back to Refresh.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A floater with a countdown to the end of the next offer. Hidden while the player has a targeted offer.</summary>
public sealed class UiPaymentLimitedOffersFloater : UiFloater
{
    [Authored] public UiCountdown m_remainingTime;

    bool m_isVisible;

    [Inject] public TvPaymentModel PaymentModel { get; set; }
    [Inject] public ITvPaymentService PaymentService { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }
    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }
    [Inject] public TargetedOfferModelChangedSignal TargetedOfferModelChangedSignal { get; set; }

    public override bool IsEnabled() =>
        base.IsEnabled() && m_isVisible && !Data.FeatureFlagDataProvider.DisableLimitedOfferFloater()
        && !Data.TargetedOfferDataProvider.HasFirstTargetedOffer();

    public override bool OnClick(UiButton button)
    {
        OpenShopSignal.Dispatch(PaymentOfferType.LimitedOffer, TvPaymentModel.SHOP_TAG_DEFAULT);
        return true;
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        PaymentModelUpdatedSignal.AddListener(OnProductsChanged);
        TargetedOfferModelChangedSignal.AddListener(Refresh);
        Refresh();
    }

    protected override void PreDestruct()
    {
        PaymentModelUpdatedSignal.RemoveListener(OnProductsChanged);
        TargetedOfferModelChangedSignal.RemoveListener(Refresh);
        base.PreDestruct();
    }

    void OnProductsChanged(string tag)
    {
        if (tag == TvPaymentModel.SHOP_TAG_DEFAULT) Refresh();
    }

    void Refresh()
    {
        // Ends of 0, 500 and 300 give 300, because zeros are dropped before Min. No positive end,
        // or a null product list, gives 0 and hides the floater.
        long endsAt = GetNextLimitedOfferEnd();
        m_isVisible = endsAt > 0 && !Data.TargetedOfferDataProvider.HasFirstTargetedOffer();
        if (m_isVisible)
        {
            // OnOfferOutOfTime switches this object off, so it must be switched on again for the
            // next countdown.
            m_remainingTime.SceneObject.SetActive(true);
            m_remainingTime.Init(endsAt, OnOfferOutOfTime);
        }
        UpdateVisibility();
    }

    /// <summary>Returns 0 if no offer has an end.</summary>
    long GetNextLimitedOfferEnd() =>
        PaymentModel.GetProductList(TvPaymentModel.SHOP_TAG_DEFAULT)?.Select(product => product.endsAt).Where(end => end > 0).DefaultIfEmpty().Min() ?? 0;

    void OnOfferOutOfTime()
    {
        // m_isVisible keeps its value here; the next Refresh recomputes it.
        PaymentService.RequestProductList();
        m_remainingTime.SceneObject.SetActive(false);
    }
}
