namespace Tarvenor.Model.Payments;

/// Stores the products that have arrived.
public sealed class PaymentProductListUpdatedCommand : PaymentCommand
{
    [Inject] public Resp.PaymentProductList Products { get; set; }

    public override void Execute() => PaymentModel.UpdateProductList(Products);
}
