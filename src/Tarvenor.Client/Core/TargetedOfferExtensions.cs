namespace Tarvenor.Core;

/// Short questions to offers.
public static class TargetedOfferExtensions
{
    /// The second one: the first is what everybody gets.
    public static Resp.Reward? GetFirstFeaturedItem(this Resp.PersonalOfferData offer) => offer.product?.additionalInfo?.rewards.ElementAtOrDefault(1);
}
