/*
 * Extends the product row with a picture and a two-line name, both taken from the price category
 * of the pack's ankhs.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A pack of ankhs. Its size decides its name and its picture.</summary>
public sealed class UiPaymentAnkhDealsListEntry : UiPaymentProductListEntry
{
    [Authored] public Image m_ankhDealImage;
    [Authored] public UiPaymentAnkhDealsTextFormatter m_ankhDealName;

    public override void Initialize(TvProduct product, bool isLastEntry)
    {
        base.Initialize(product, isLastEntry);
        var range = UiPaymentPriceCategories.GetPriceCategoryFromAnkhsAmount(product.m_ankhs);
        m_ankhDealImage.Show(range.m_icon);
        // Hands over the key, not the words, since the formatter localizes and splits the name
        // again when the width changes.
        m_ankhDealName.SetText((int)range.m_category, range.m_locaKey);
    }
}
