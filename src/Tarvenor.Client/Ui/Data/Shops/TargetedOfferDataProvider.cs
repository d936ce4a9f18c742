/*
 * Picks targeted offers out of the model's list and tells how long they still run. Both lookups
 * share one validity test, which measures the time left against the server's clock. Nothing is
 * cached, so two calls in a row can differ once an offer runs out.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.TargetedOffers;

namespace Tarvenor.Ui.Data.Shops;

/// <summary>Looks through the player's own offers.</summary>
public sealed class TargetedOfferDataProvider : ITargetedOfferDataProvider
{
    [Inject] public TargetedOfferModel TargetedOfferModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public Resp.PersonalOfferData? GetFirstTargetedOffer() => TargetedOfferModel.GetAllTargetedOffers().Find(IsTargetedOfferValid);
    public Resp.PersonalOfferData? GetUnseenTargetedOffer() =>
        TargetedOfferModel.GetAllTargetedOffers().Find(offer => !offer.viewedByUser && IsTargetedOfferValid(offer));
    public long GetFirstTargetedOfferEndsAt() => GetFirstTargetedOffer()?.product?.endsAt ?? 0;
    public int GetFirstTargetedOfferRemaining() => GetTargetedOfferRemainingTime(GetFirstTargetedOffer());
    /// <summary>
    /// A missing offer or product counts as ending at 0 and clamps to 0 seconds. Clamping before
    /// the cast keeps a far end from overflowing.
    /// </summary>
    public int GetTargetedOfferRemainingTime(Resp.PersonalOfferData? offer) =>
        (int)Math.Clamp((offer?.product?.endsAt ?? 0) - ServerTimeModel.CurrentTime, 0, int.MaxValue);
    public bool HasUnseenTargetedOffer() => GetUnseenTargetedOffer() != null;
    public bool HasFirstTargetedOffer() => GetFirstTargetedOffer() != null;

    /// <summary>
    /// The time test must come first: without a product no time is left, so `product!` is not
    /// reached.
    /// </summary>
    bool IsTargetedOfferValid(Resp.PersonalOfferData offer) =>
        GetTargetedOfferRemainingTime(offer) >= 1 && offer.product!.bought < offer.product.quantityPerPlayer;
}
