using Tarvenor.Model.Payments;
using Tarvenor.Net;

namespace Tarvenor.Model.TargetedOffers;

/// <summary>Reports the player's offers as seen, so that the shop does not open for them again.</summary>
public sealed class TargetedOffersViewedCommand : Command
{
    [Inject] public ITvPaymentService PaymentService { get; set; }
    [Inject] public TargetedOfferModel TargetedOfferModel { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void Execute()
    {
        var ids = TargetedOfferModel.GetTargetedOfferIds();
        if (ids.Count == 0) return;
        var service = PaymentService;
        AnswerWatch.RunWhenFree(service, () => service.MarkTargetedOffersAsViewed(ids));
        TargetedOfferModel.MarkTargetedOffersAsViewed();
    }
}
