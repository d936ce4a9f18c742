using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.TargetedOffers;

// STAND-IN(shop): the model is filled at the login only; answers and pushes do not update it.
/// Offers for this player alone.
public sealed class TargetedOfferModel : TvModel
{
    readonly ProtobufList<Resp.PersonalOfferData> m_currentTargetedOffers;

    public TargetedOfferModel() => m_currentTargetedOffers = new(this, 10);

    [Inject] public TargetedOfferModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Resp.PersonalOfferData> offers)
    {
        m_currentTargetedOffers.Clear();
        foreach (var offer in offers) m_currentTargetedOffers.Add(offer);
        if (offers.Count > 0) ChangedSignal.Dispatch();
    }

    public List<Resp.PersonalOfferData> GetAllTargetedOffers() => [.. m_currentTargetedOffers.OfType<Resp.PersonalOfferData>()];
}
