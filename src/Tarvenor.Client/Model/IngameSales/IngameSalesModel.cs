using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.IngameSales;

/// <summary>The offers of the bazaar. All of them change together. They are requested when the player opens the bazaar.</summary>
public sealed class IngameSalesModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.ItemDiscount> m_offers;
    long m_offersExpirationTime;
    bool m_newOffersAvailable = true;

    public IngameSalesModel() => m_offers = new(this, 10);

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }
    [Inject] public IngameSalesModelChangedSignal ChangedSignal { get; set; }
    [Inject] public IngameSalesRefreshTrigger RefreshTrigger { get; set; }

    public bool HasOffers => m_offers.Count > 0;

    /// <summary>If there are two offers for the same item, the first one counts.</summary>
    public void Update(Resp.ItemDiscountList list)
    {
        m_offers.Clear();
        Records.ApplyBackwards(this, list.discounts, offer => m_offers[offer.itemId] = offer);
        m_offersExpirationTime = list.endsAt;
        m_newOffersAvailable = false;
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.ItemDiscount offer)
    {
        m_offers[offer.itemId] = offer;
        ChangedSignal.Dispatch();
    }

    /// <summary>Removes offers that expired while the player was away.</summary>
    public void OnLoggedIn()
    {
        if (FeatureFlagModel.IsFeatureActive(FeatureFlags.ENABLE_BAZAAR) && !m_newOffersAvailable && m_offersExpirationTime <= ServerTimeModel.CurrentTime)
            MarkNewOffers();
    }

    /// <summary>Removes the expired offers. The next ones are requested when the player opens the bazaar.</summary>
    public void MarkNewOffers()
    {
        m_offers.Clear();
        m_newOffersAvailable = true;
        ChangedSignal.Dispatch();
        RefreshTrigger.Dispatch();
    }

    public bool AreNewOffersAvailable() => m_newOffersAvailable;
    public long GetOfferExpirationTime() => m_offersExpirationTime;
    public Resp.ItemDiscount? GetOffer(string itemId) => m_offers.GetValueOrNull(itemId);
    public int GetTotalSavedCosts() => m_offers.Values.Sum(offer => offer.savedCosts);

    public void GetAllOffers(List<Resp.ItemDiscount> offers)
    {
        offers.Clear();
        m_offers.AddValuesToList(offers);
    }
}
