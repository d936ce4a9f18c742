namespace Tarvenor.Core;

/// <summary>Short questions to offers.</summary>
public static class TargetedOfferExtensions
{
    /// <summary>The second one: the first is what everybody gets.</summary>
    public static Resp.Reward? GetFirstFeaturedItem(this Resp.PersonalOfferData offer) => offer.product?.additionalInfo?.rewards.ElementAtOrDefault(1);
}
