using Tarvenor.Net;

namespace Tarvenor.Model.Payments;

/// <summary>Asks for the shop's catalogue, and reports which offers the player has seen.</summary>
public interface ITvPaymentService : IService
{
    Promise<Resp.PaymentProductList> RequestProductList();
    /// <param name="offersTag">A special shop, such as "CM_EPIC".</param>
    Promise<Resp.PaymentProductList> RequestProductList(string offersTag);
    Promise MarkTargetedOffersAsViewed(List<long> offerIds);
}
