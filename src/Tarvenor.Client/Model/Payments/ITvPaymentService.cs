namespace Tarvenor.Model.Payments;

/// The shop.
public interface ITvPaymentService
{
    Promise<Resp.PaymentProductList> RequestProductList();
}
