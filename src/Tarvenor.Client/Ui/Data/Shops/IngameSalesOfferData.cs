/*
 * Holds a copy of one offer's values, which Set fills in a single call, and sorts by view order.
 */
namespace Tarvenor.Ui.Data.Shops;

/// <summary>An item that the bazaar sells for less.</summary>
public struct IngameSalesOfferData : IComparable<IngameSalesOfferData>
{
    public string? m_itemId;
    public int m_discount;
    public int m_badge;
    public int m_viewOrder;
    public int m_cost;
    /// <summary>How many can still be bought; -1 without a limit.</summary>
    public int m_availability;
    public int m_savedCosts;

    /// <summary>
    /// Only -1 means no limit; 0 means that none are left.
    /// </summary>
    public readonly bool IsUnlimited => m_availability == -1;

    public void Set(string itemId, int discount, int badge, int viewOrder, int cost, int availability, int savedCosts)
    {
        m_itemId = itemId;
        m_discount = discount;
        m_badge = badge;
        m_viewOrder = viewOrder;
        m_cost = cost;
        m_availability = availability;
        m_savedCosts = savedCosts;
    }

    /// <summary>
    /// Compares nothing but the view order, so 0 does not mean the same item, and a sorted set
    /// would drop one of two such offers.
    /// </summary>
    public readonly int CompareTo(IngameSalesOfferData other) => m_viewOrder.CompareTo(other.m_viewOrder);
}
