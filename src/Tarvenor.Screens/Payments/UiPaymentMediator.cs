/*
 * Ties the shop's signals to its view. Opening the dialog reports the targeted offers as viewed,
 * converts and shows the products, and then hides the loading indicator. A product update repeats
 * only the converting and showing. The listeners added in NotifyAddListeners are the same ones
 * that NotifyRemoveListeners takes off, so a new one belongs in both.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Fills the shop when it opens, and again whenever products arrive.</summary>
public sealed class UiPaymentMediator : UiMediator<UiPaymentMediator, UiPaymentDialog>
{
    [Inject] public TvPaymentModel PaymentModel { get; set; }
    [Inject] public PaymentDialogOpenedSignal PaymentDialogOpenedSignal { get; set; }
    [Inject] public PaymentDialogClosedSignal PaymentDialogClosedSignal { get; set; }
    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }
    [Inject] public TargetedOffersViewedSignal TargetedOffersViewedSignal { get; set; }

    protected override void NotifyAddListeners()
    {
        PaymentDialogOpenedSignal.AddListener(OnDialogOpened);
        PaymentDialogClosedSignal.AddListener(HideLoadingIndicator);
        PaymentModelUpdatedSignal.AddListener(OnProductsChanged);
    }

    protected override void NotifyRemoveListeners()
    {
        PaymentDialogOpenedSignal.RemoveListener(OnDialogOpened);
        PaymentDialogClosedSignal.RemoveListener(HideLoadingIndicator);
        PaymentModelUpdatedSignal.RemoveListener(OnProductsChanged);
    }

    void OnDialogOpened()
    {
        TargetedOffersViewedSignal.Dispatch();
        ShowProducts();
        HideLoadingIndicator();
    }

    /// <summary>
    /// The tag is ignored, so an update for another shop's products refills the view as well.
    /// </summary>
    void OnProductsChanged(string tag) => ShowProducts();

    void ShowProducts()
    {
        // The model converts first, so that the view is not told to show products before they are
        // converted.
        PaymentModel.ConvertProducts();
        View.ShowPurchasableProducts();
    }

    void HideLoadingIndicator() => View.ShowLoadingIndicator(false);
}
