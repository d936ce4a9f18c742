/*
 * Holds one product, shows its price and ankhs, and offers it for sale. Initialize sets Product,
 * whose setter marks the entry dirty, and UpdateContent then writes the texts. A click on the buy
 * button dispatches BuyProductSignal with the current product. Subclasses such as
 * UiPaymentOfferEntry extend these steps and read m_product directly.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A product with its amount of ankhs and its buy button.</summary>
public class UiPaymentProductListEntry : UiListEntry, IUiPaymentProductEntry
{
    [Authored] public UiButton m_buyButton;
    [Authored] public ButtonPart m_ankhDealCosts;
    [Authored] public Text m_ankhDealValue;

    protected TvProduct? m_product;

    [Inject] public BuyProductSignal ProductSelected { get; set; }

    public bool IsLastEntry { get; private set; }

    public TvProduct? Product
    {
        get => m_product;
        set
        {
            // Setting the same product again causes no update. A subclass that needs one has to
            // call NotifyDirty itself.
            if (value == m_product) return;
            m_product = value;
            NotifyDirty(delayedUpdate: false);
        }
    }

    public virtual void Initialize(TvProduct product, bool isLastEntry)
    {
        // Goes through the property and not the field, since only the setter marks the entry
        // dirty.
        Product = product;
        IsLastEntry = isLastEntry;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_product == null) return;
        m_ankhDealCosts.Price!.Value = m_product.m_localizedPrice;
        m_ankhDealValue.Value = UiTextTools.FormatResourceValue(m_product.m_ankhs);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_buyButton.SetClickCallback(OnBuyButtonClicked);
    }

    protected virtual bool OnBuyButtonClicked(UiButton button)
    {
        // An entry that has not been given a product dispatches nothing and returns false.
        if (m_product == null) return false;
        ProductSelected.Dispatch(m_product);
        return true;
    }
}
