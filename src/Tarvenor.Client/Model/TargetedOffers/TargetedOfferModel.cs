/*
 * Keeps the player's current offers, which Initialize and Update replace as a whole instead of
 * merging. Both announce the result through ChangedSignal, except that Initialize stays silent for
 * an empty list. Readers get a list of their own, but the offers in it are the stored objects.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.TargetedOffers;

/// <summary>Offers for this player alone, in the server's order.</summary>
public sealed class TargetedOfferModel : TvModel
{
    readonly ProtobufList<Resp.PersonalOfferData> m_currentTargetedOffers;

    public TargetedOfferModel() => m_currentTargetedOffers = new(this, 10);

    [Inject] public TargetedOfferModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Resp.PersonalOfferData> offers)
    {
        SetTargetedOffers(offers);
        if (offers.Count > 0) ChangedSignal.Dispatch();
    }

    public void Update(List<Resp.PersonalOfferData> offers)
    {
        SetTargetedOffers(offers);
        ChangedSignal.Dispatch();
    }

    public List<Resp.PersonalOfferData> GetAllTargetedOffers() => [.. m_currentTargetedOffers.OfType<Resp.PersonalOfferData>()];
    public List<long> GetTargetedOfferIds() => [.. GetAllTargetedOffers().Select(offer => offer.id)];

    public void MarkTargetedOffersAsViewed()
    {
        // Sets the flag on the stored offers themselves, without a ChangedSignal. It lasts until
        // the next Initialize or Update replaces them.
        foreach (var offer in GetAllTargetedOffers()) offer.viewedByUser = true;
    }

    void SetTargetedOffers(List<Resp.PersonalOfferData> offers)
    {
        m_currentTargetedOffers.Clear();
        foreach (var offer in offers) m_currentTargetedOffers.Add(offer);
    }
}
