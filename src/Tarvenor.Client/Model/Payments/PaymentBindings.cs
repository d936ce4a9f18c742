namespace Tarvenor.Model.Payments;

/// The shop.
public sealed class PaymentBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ITvPaymentService, TvPaymentService>();
}
