/*
 * Requests product lists, and turns what the server sends into signals and resolved promises. A
 * list leaves through PaymentServiceChangedSignal, whose command stores it in TvPaymentModel. News
 * of changed offers, or a list of personal offers, makes the service request the general catalogue
 * by itself, so its products can arrive without any caller having asked.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Net;

namespace Tarvenor.Model.Payments;

/// <summary>Keeps the catalogue up to date: whenever the server reports changed offers, it asks for the products again.</summary>
public sealed class TvPaymentService : TvService, ITvPaymentService
{
    const string PRODUCT_LIST = "product_list", PRODUCT_LIST_TAGGED = "product_list_tagged", VIEWED_OFFER = "viewed_offer";

    static readonly Type[] s_associatedResponses =
        [typeof(Resp.PaymentProductList), typeof(Resp.OffersChangedNotification), typeof(Resp.PersonalOfferDataList)];

    /// <summary>
    /// HandleResponse may ask for this list at any time, even while an earlier request for it is
    /// still open.
    /// </summary>
    public TvPaymentService() => AllowedConcurrentMethods = [PRODUCT_LIST];

    [Inject] public PaymentServiceChangedSignal PaymentServiceChangedSignal { get; set; }
    [Inject] public TargetedOfferDataReceivedSignal TargetedOfferDataReceivedSignal { get; set; }

    public override string ServiceName => "payment";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.PaymentProductList> RequestProductList() => Ask<Resp.PaymentProductList>(PRODUCT_LIST);

    public Promise<Resp.PaymentProductList> RequestProductList(string offersTag) =>
        Ask<Resp.PaymentProductList>(PRODUCT_LIST_TAGGED, new Req.PaymentOfferTag { tag = offersTag });

    public Promise MarkTargetedOffersAsViewed(List<long> offerIds)
    {
        // The request wants a message for each offer, so every id is wrapped in one of its own.
        var seen = new Req.PersonalOfferList();
        seen.offerIds.AddRange(offerIds.Select(id => new Req.PersonalOffer { id = id }));
        return SendRequest(VIEWED_OFFER, seen);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // An empty catalogue has no bytes, so its answer arrives without a message.
        if (response == null && url.Contains(PRODUCT_LIST, StringComparison.Ordinal)) response = new Resp.PaymentProductList();
        switch (response)
        {
            case Resp.PaymentProductList products:
                // The signal goes before the promise, so that the products are passed on for
                // storing before the caller who waits for them continues.
                PaymentServiceChangedSignal.Dispatch(products);
                ResolvePromise(products);
                break;
            case Resp.OffersChangedNotification:
                // The news itself is not passed on; the changed products come with the answer to
                // this request, through the case above.
                RequestProductList();
                break;
            case Resp.PersonalOfferDataList offers:
                TargetedOfferDataReceivedSignal.Dispatch(offers.personalOfferData);
                ResolvePromise(offers);
                // Comes on top of the signal, because the personal offers go to their own
                // listeners and do not update the catalogue.
                RequestProductList();
                break;
            // Other answers without a message still have to resolve their promise, or the caller
            // would go on waiting.
            case null:
                ResolvePromise();
                break;
        }
    }
}
