/*
 * Reads bazaar offers from the model, measures their remaining time on the server's clock, and
 * copies them into lists or structs that the caller provides.
 */
using Tarvenor.Model.IngameSales;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Data.Shops;

/// <summary>Reads the offers of the bazaar.</summary>
public sealed class IngameSalesDataProvider : IIngameSalesDataProvider
{
    /// <summary>
    /// Reused by each call of GetSortedItemIds; callers receive only the ids, never this list.
    /// </summary>
    readonly List<Resp.ItemDiscount> m_offers = [];

    [Inject] public IServerTimeDataProvider ServerTimeDataProvider { get; set; }
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public int GetTotalSavedCosts() => IngameSalesModel.GetTotalSavedCosts();
    public long GetRemainingOfferTime() => IngameSalesModel.GetOfferExpirationTime() - ServerTimeDataProvider.CurrentTime;
    public bool AreNewOffersAvailable() => IngameSalesModel.AreNewOffersAvailable();
    public bool HasOffers() => IngameSalesModel.HasOffers;

    public void GetSortedItemIds(List<string> itemIds)
    {
        IngameSalesModel.GetAllOffers(m_offers);
        // Whatever the caller's list held is dropped.
        itemIds.Clear();
        // OrderBy is stable, so offers with equal viewOrder keep the order in which the model gave
        // them.
        itemIds.AddRange(m_offers.OrderBy(offer => offer.viewOrder).Select(offer => offer.itemId));
    }

    public bool GetOfferData(string itemId, out IngameSalesOfferData offer)
    {
        // An unknown item leaves the caller with a zeroed offer and false.
        offer = default;
        if (IngameSalesModel.GetOffer(itemId) is not { } found) return false;
        offer.Set(found.itemId, found.discount, found.badge, found.viewOrder, found.cost, found.available, found.savedCosts);
        return true;
    }
}
