namespace Tarvenor.Ui.Data.Shops;

/// Items that the bazaar sells for less, all until the same time.
public interface IIngameSalesDataProvider
{
    int GetTotalSavedCosts();
    /// Below 0 once they are over.
    long GetRemainingOfferTime();
    /// There are others than those that are held.
    bool AreNewOffersAvailable();
    bool HasOffers();
    void GetSortedItemIds(List<string> itemIds);
    bool GetOfferData(string itemId, out IngameSalesOfferData offer);
}
