namespace Tarvenor.Ui.Data.Shops;

/// Offers for this player alone. One that has ended or was bought as often as allowed does not count.
public interface ITargetedOfferDataProvider
{
    Resp.PersonalOfferData? GetFirstTargetedOffer();
    Resp.PersonalOfferData? GetUnseenTargetedOffer();
    /// On the server's clock.
    long GetFirstTargetedOfferEndsAt();
    /// Seconds.
    int GetFirstTargetedOfferRemaining();
    int GetTargetedOfferRemainingTime(Resp.PersonalOfferData? offer);
    bool HasUnseenTargetedOffer();
    bool HasFirstTargetedOffer();
}
