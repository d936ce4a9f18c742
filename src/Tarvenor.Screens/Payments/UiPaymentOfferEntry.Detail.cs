using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The detail mode, in which the card fills the list and shows all extras.</summary>
public sealed partial class UiPaymentOfferEntry
{
    [Authored] public UiButton m_moreButton;
    [Authored] public UiDialog m_dialog;
    [Authored] public UiPaymentDialog m_paymentDialog;
    /// <summary>The scroll views of the offers and of this card's extras. Only one of them is enabled.</summary>
    [Authored] public ScrollView m_listScrollRect, m_scrollRect;
    [Authored] public SceneObject m_imageContainer, m_bundlesSeparator;
    [Authored] public float m_heightClosed;

    internal UiPaymentOfferEntrySlot m_slot = null!;
    DisplayMode m_detailEnabled;

    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }

    public bool IsDetailView => m_detailEnabled == DisplayMode.Detail;

    public void SetDisplayMode(DisplayMode mode)
    {
        if (mode == m_detailEnabled) return;
        bool wasDetailView = IsDetailView;
        m_detailEnabled = mode;
        m_imageContainer.SetActive(mode != DisplayMode.NoImage);
        m_bundlesSeparator.SetActive(mode == DisplayMode.WithSeparator);
        m_scrollRect.Enabled = IsDetailView;
        m_scrollRect.VerticalBar!.SceneObject.SetActive(IsDetailView);
        UiResetScrollbar.Reset(m_scrollRect);
        if (wasDetailView || IsDetailView)          // Only the card that fills the list locks and unlocks it.
        {
            m_listScrollRect.Enabled = !IsDetailView;
            m_dialog.EnableBackButton(IsDetailView ? OnBackPressed : null, useBackImage: IsDetailView);
        }
        m_slot.Get<LayoutElement>()!.PreferredHeight = IsDetailView ? m_listScrollRect.Viewport!.Size.Y : m_heightClosed;
        UpdateItemList();
    }

    /// <summary>Leaves the detail mode, because the list of offers could not be scrolled at the next visit.</summary>
    protected override void OnDisabled()
    {
        if (IsDetailView) CloseDetail();
        base.OnDisabled();
    }

    bool OnMoreButtonClicked(UiButton button)
    {
        m_paymentDialog.SetCraftingBannerVisibility(false);
        m_paymentDialog.ScrollToOffer(m_slot.Index);
        SetDisplayMode(DisplayMode.Detail);
        return true;
    }

    /// <summary>Returns false to keep the shop open.</summary>
    bool OnBackPressed(UiButton button)
    {
        CloseDetail();
        return false;
    }

    void CloseDetail()
    {
        bool hasBanner = UiPaymentCraftingMaterialTabsList.IsOffered(CohortiaDataProvider);
        if (hasBanner) m_paymentDialog.SetCraftingBannerVisibility(true);
        SetDisplayMode(hasBanner ? DisplayMode.NoImage : DisplayMode.Default);
    }

    void UpdateItemList()
    {
        if (m_product == null) return;
        m_items.Initialize(m_product, IsDetailView ? 0 : ITEM_REWARD_LIMIT);
        m_moreButton.SceneObject.SetActive(!IsDetailView && ITEM_REWARD_LIMIT < m_product.m_rewards.Count + m_product.m_gifts.Count - 1);
    }
}
