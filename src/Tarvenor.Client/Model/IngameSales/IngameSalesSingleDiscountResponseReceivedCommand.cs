/*
 * Hands one offer to IngameSalesModel, which replaces the offer for the same item and keeps the
 * common expiry time.
 */
namespace Tarvenor.Model.IngameSales;

/// <summary>Stores one offer of the bazaar.</summary>
public sealed class IngameSalesSingleDiscountResponseReceivedCommand : Command
{
    [Inject] public Resp.ItemDiscount Offer { get; set; }
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.Update(Offer);
}
