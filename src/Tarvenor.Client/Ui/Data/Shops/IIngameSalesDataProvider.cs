namespace Tarvenor.Ui.Data.Shops;

/// <summary>Items that the bazaar sells for less, all until the same time.</summary>
public interface IIngameSalesDataProvider
{
    int GetTotalSavedCosts();
    /// <summary>Below 0 once they are over.</summary>
    long GetRemainingOfferTime();
    /// <summary>There are others than those that are held.</summary>
    bool AreNewOffersAvailable();
    bool HasOffers();
    void GetSortedItemIds(List<string> itemIds);
    bool GetOfferData(string itemId, out IngameSalesOfferData offer);
}
