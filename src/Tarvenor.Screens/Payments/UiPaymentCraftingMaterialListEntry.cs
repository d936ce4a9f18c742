/*
 * Turns the selection of a rarity tab into a request for that shop's products. It first switches
 * the static selection to the new tag, then sends the request as soon as the payment service is
 * free. The loading indicator stays on until the request calls back or the payment model reports
 * an update.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Payments;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The tab for crafting materials of one rarity. Selecting it requests the products of that shop.</summary>
public sealed class UiPaymentCraftingMaterialListEntry : UiTabListButton
{
    UiCraftingMaterialTabType m_type;
    bool m_loading;

    [Inject] public ITvPaymentService TvPaymentService { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public void Initialize(UiCraftingMaterialTabType type)
    {
        m_type = type;
        m_text.SetText(UiTextTools.Localize($"enums.UiRarity.{type}"));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        PaymentModelUpdatedSignal.AddListener(OnProductsArrived);
    }

    protected override void OnDisabled()
    {
        PaymentModelUpdatedSignal.RemoveListener(OnProductsArrived);
        base.OnDisabled();
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        base.OnSelectedStateChanged(selected);
        string tag = UiPaymentCraftingMaterialTabsList.TagOf(m_type);
        // Selecting the tab of the shop that is already open sends nothing. This is the case when
        // the tab list marks the current tab on opening.
        if (!selected || m_loading || tag == SelectionModel.UsedShopTag) return;
        SetLoading(true);
        (SelectionModel.PaymentOfferType, SelectionModel.UsedShopTag) = (PaymentOfferType.None, tag);
        // The selection above is switched before the wait, so code that reads the open shop
        // meanwhile already sees the new tag.
        AnswerWatch.RunWhenFree(TvPaymentService, () => AnswerWatch.Run<Resp.PaymentProductList>(
            TvPaymentService.ServiceName, () => TvPaymentService.RequestProductList(tag), _ => SetLoading(false), _ => SetLoading(false)));
    }

    void OnProductsArrived(string tag)
    {
        // Every enabled tab hears this signal, but the indicator is shared. The check leaves it to
        // the tab that is loading to turn it off.
        if (m_loading) SetLoading(false);
    }

    void SetLoading(bool loading)
    {
        m_loading = loading;
        ShowLoadingIndicatorSignal.Dispatch(loading, IndicatorHandleType.Shop);
    }
}
