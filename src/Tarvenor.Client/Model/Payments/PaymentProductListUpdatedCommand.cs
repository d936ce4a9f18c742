namespace Tarvenor.Model.Payments;

/// <summary>Stores the products that have arrived.</summary>
public sealed class PaymentProductListUpdatedCommand : PaymentCommand
{
    [Inject] public Resp.PaymentProductList Products { get; set; }

    public override void Execute() => PaymentModel.UpdateProductList(Products);
}
