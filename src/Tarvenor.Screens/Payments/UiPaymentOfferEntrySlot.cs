using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The slot of an offer in the list. Its card is created when the slot first scrolls into view, so that a long list opens quickly.</summary>
public sealed class UiPaymentOfferEntrySlot : UiVisibilityListEntry, IUiPaymentProductEntry
{
    [Authored] public UiPaymentOfferEntry m_prefab;

    UiPaymentOfferEntry? m_entry;
    TvProduct? m_product;
    bool m_isLastEntry;
    DisplayMode m_displayMode;

    public UiPaymentOfferEntry? Entry => m_entry;

    public void Initialize(TvProduct product, bool isLastEntry)
    {
        (m_product, m_isLastEntry) = (product, isLastEntry);
        SceneObject.SetActive(true);                    // The offer before may have ended while it was shown.
        if (m_entry != null && Visible) InitializeEntry();
    }

    public void SetDisplayMode(DisplayMode mode)
    {
        if (m_entry == null) m_displayMode = mode;
        else m_entry.SetDisplayMode(mode);
    }

    /// <summary>The list clones its first slot for further ones, with the card that was created there.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        if (GetInChildren<UiPaymentOfferEntry>(inactive: true) is { } copy) Life.Destroy(copy.SceneObject);
    }

    protected override void OnBecameVisible()
    {
        if (m_entry == null)
        {
            m_entry = UiBehaviour.CloneScenode(m_prefab, Transform);
            m_entry.m_slot = this;
        }
        m_entry.SceneObject.SetActive(true);
        InitializeEntry();
    }

    protected override void OnBecameInvisible()
    {
        if (m_entry.Exists()) m_entry!.SceneObject.SetActive(false);
    }

    void InitializeEntry()
    {
        if (m_product != null) m_entry!.Initialize(m_product, m_isLastEntry);
        m_product = null;
        if (m_displayMode != DisplayMode.Invalid) m_entry!.SetDisplayMode(m_displayMode);
        m_displayMode = DisplayMode.Invalid;
    }
}
