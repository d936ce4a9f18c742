/*
 * Shows the products of the shop whose tag is in the static selection model. The end of the fade
 * in sets the open flag and sends the opened signal; from then on ShowPurchasableProducts can fill
 * both lists, put the selected offer first and scroll. Disabling the view empties the lists and
 * sends the closed signal, and the end of the fade out forgets the selected offer.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The shop: offers on the left, packs of ankhs on the right. Nothing is sold for real money:
/// the buy buttons explain where ankhs are earned.</summary>
public sealed class UiPaymentDialog : UiView
{
    [Authored] public UiPaymentCraftingMaterialBanner m_paymentCraftingMaterialBanner;
    [Authored] public UiPaymentCraftingMaterialTabsList m_craftingTabs;
    [Authored] public UiPaymentProductList m_paymentOfferList, m_paymentAnkhDealsList;
    [Authored] public SceneObject m_noDealsAvailable;
    [Authored] public UiButton m_supportButton;
    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public UiResetScrollbar m_scrollerReset;
    [Authored] public UiScrollToListObject m_scrollToListObject;

    /// <summary>
    /// Set from the end of the fade in to the end of the fade out. While it is false, calls to fill
    /// the lists are ignored.
    /// </summary>
    bool m_dialogIsOpen;

    [Inject] public PaymentDialogOpenedSignal PaymentDialogOpenedSignal { get; set; }
    [Inject] public PaymentDialogClosedSignal PaymentDialogClosedSignal { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public IShopDataProvider ShopDataProvider { get; set; }
    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }

    public void ShowPurchasableProducts()
    {
        if (!m_dialogIsOpen) return;
        string tag = SelectionModel.UsedShopTag;
        var ankhs = ShopDataProvider.GetAnkhProducts(tag);
        // Makes a new list, so the reordering below doesn't touch the provider's data. Offers that
        // have run out are dropped before the count decides about the notice.
        List<TvProduct> offers = [.. ShopDataProvider.GetOfferProducts(tag).Where(offer => !HasEnded(offer))];
        m_noDealsAvailable.SetActive(offers.Count == 0);
        SortOffersBySelectedBackendProductId(offers, SelectionModel.SelectedOfferBackendProductId);
        m_paymentOfferList.UpdateProducts(offers);
        m_paymentAnkhDealsList.UpdateProducts(ankhs);
        // Has to come after the sorting and the filling, because it looks up a row by its index in
        // the sorted list.
        UpdateScrollPosition(offers);
    }

    /// <summary>Moves the offer that led the player here to the top.</summary>
    public static void SortOffersBySelectedBackendProductId(List<TvProduct> offers, string? backendId)
    {
        int index = string.IsNullOrEmpty(backendId) ? -1 : offers.FindIndex(offer => offer.m_backendId == backendId);
        // Covers both an offer that isn't there (-1) and one that is already first (0). Otherwise
        // the rest keep their order: A, B, C with C chosen becomes C, A, B.
        if (index < 1) return;
        var chosen = offers[index];
        offers.RemoveAt(index);
        offers.Insert(0, chosen);
    }

    public void ShowLoadingIndicator(bool show)
    {
        // Showing needs the open dialog, but hiding always goes through, so an indicator can't be
        // left behind when the dialog closes.
        if (m_dialogIsOpen || !show) ShowLoadingIndicatorSignal.Dispatch(show, IndicatorHandleType.Shop);
    }

    public void ScrollToOffer(int index)
    {
        // Does nothing if the list has no entry for the index.
        if (m_paymentOfferList.GetEntry(index) is { } entry) m_scrollToListObject.ScrollTo(entry.SceneObject.Rect!);
    }

    public bool ShowSupportPage()
    {
        SupportToolManager?.OpenSupportPage();
        return true;
    }

    public void SetCraftingBannerVisibility(bool visible) => m_paymentCraftingMaterialBanner.SceneObject.SetActive(visible);

    protected override void OnWake()
    {
        base.OnWake();
        m_animator.FadeInFinishedListeners += OnDialogOpened;
        m_animator.FadeOutFinishedListeners += OnDialogClosed;
        m_supportButton.SetClickCallback(_ => ShowSupportPage());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Decided once per opening, for the tabs and the banner together.
        bool isCrafting = UiPaymentCraftingMaterialTabsList.IsOffered(CohortiaDataProvider);
        SetCraftingBannerVisibility(isCrafting);
        m_craftingTabs.SceneObject.SetActive(isCrafting);
        // Hidden until the products are filled in, so that the shop doesn't claim to be empty
        // while they load.
        m_noDealsAvailable.SetActive(false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_paymentOfferList.Clear();
        m_paymentAnkhDealsList.Clear();
        PaymentDialogClosedSignal.Dispatch();
        m_scrollerReset.Reset();
    }

    void OnDialogOpened(UiOpenCloseAnimator animator)
    {
        // Set before the signal, so that a listener that fills the lists at once isn't turned
        // away.
        m_dialogIsOpen = true;
        PaymentDialogOpenedSignal.Dispatch();
    }

    void OnDialogClosed(UiOpenCloseAnimator animator)
    {
        // Without this, the next visit would again move the old offer to the top.
        SelectionModel.SelectedOfferBackendProductId = "";
        m_dialogIsOpen = false;
    }

    /// <summary>
    /// An end of 0 means that the offer doesn't run out. One that ends at 100 is still shown at 99
    /// and gone at 100.
    /// </summary>
    bool HasEnded(TvProduct offer) => offer.m_endsAt > 0 && offer.m_endsAt <= Data.ServerTimeDataProvider.CurrentTime;

    /// <summary>Only the offers scroll. The packs of ankhs are beside them.</summary>
    void UpdateScrollPosition(List<TvProduct> offers)
    {
        // Any other offer type leaves the scroll position as it is.
        if (SelectionModel.PaymentOfferType is not (PaymentOfferType.LimitedOffer or PaymentOfferType.UnlimitedOffer)) return;
        // Finds the first offer of the wanted kind, limited or unlimited, in the order in which
        // the rows are shown.
        ScrollToOffer(offers.FindIndex(offer => offer.IsLimited() == (SelectionModel.PaymentOfferType == PaymentOfferType.LimitedOffer)));
    }
}
