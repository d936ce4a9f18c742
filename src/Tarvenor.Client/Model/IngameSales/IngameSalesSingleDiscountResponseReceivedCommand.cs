namespace Tarvenor.Model.IngameSales;

/// Stores one offer of the bazaar.
public sealed class IngameSalesSingleDiscountResponseReceivedCommand : Command
{
    [Inject] public Resp.ItemDiscount Offer { get; set; }
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.Update(Offer);
}
