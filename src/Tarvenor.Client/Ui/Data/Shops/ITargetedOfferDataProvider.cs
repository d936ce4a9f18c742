namespace Tarvenor.Ui.Data.Shops;

/// <summary>Offers for this player alone. One that has ended or was bought as often as allowed does not count.</summary>
public interface ITargetedOfferDataProvider
{
    Resp.PersonalOfferData? GetFirstTargetedOffer();
    Resp.PersonalOfferData? GetUnseenTargetedOffer();
    /// <summary>On the server's clock.</summary>
    long GetFirstTargetedOfferEndsAt();
    /// <summary>Seconds.</summary>
    int GetFirstTargetedOfferRemaining();
    int GetTargetedOfferRemainingTime(Resp.PersonalOfferData? offer);
    bool HasUnseenTargetedOffer();
    bool HasFirstTargetedOffer();
}
