namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The names and pictures for packs of ankhs, by size.</summary>
static class UiPaymentPriceCategories
{
    public enum PriceCategory
    {
        Pouch = 0,
        Pile = 1,
        Basket = 2,
        Chest = 3,
        Trunk = 4,
        Universe = 5,
        Count = 6,
    }

    public readonly record struct PriceRange(PriceCategory m_category, string m_icon, string m_locaKey, float m_fromAnkhValue);

    /// <summary>In ascending order.</summary>
    static readonly PriceRange[] s_priceRange =
        [.. new float[] { 0, 500, 1200, 2500, 6000, 14000 }
            .Select((from, i) => new PriceRange((PriceCategory)i, $"reward/price_{i + 1}", $"base.payment.range_{i + 1}", from))];

    /// <summary>Returns the last range whose minimum is reached, or else the first one.</summary>
    public static PriceRange GetPriceCategoryFromAnkhsAmount(int ankhs) => s_priceRange.LastOrDefault(range => range.m_fromAnkhValue <= ankhs, s_priceRange[0]);
}
