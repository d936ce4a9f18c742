using Tarvenor.Net;

namespace Tarvenor.Model.Payments;

// STAND-IN(shop): the service drops its answers and pushes, and most of its requests are missing.
/// Asks what the shop has.
public sealed class TvPaymentService : ComingService, ITvPaymentService
{
    public TvPaymentService() : base("payment", typeof(Resp.PaymentProductList), typeof(Resp.OffersChangedNotification), typeof(Resp.PersonalOfferDataList)) =>
        AllowedConcurrentMethods = ["product_list"];

    public Promise<Resp.PaymentProductList> RequestProductList() => SendRequest<Resp.PaymentProductList>("product_list");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.PaymentProductList products) ResolvePromise(products);
    }
}
