/*
 * Hands the received list to IngameSalesModel, which replaces all its offers and takes over the
 * list's expiry time.
 */
namespace Tarvenor.Model.IngameSales;

/// <summary>Stores the offers of the bazaar.</summary>
public sealed class IngameSalesListResponseReceivedCommand : Command
{
    [Inject] public Resp.ItemDiscountList Offers { get; set; }
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.Update(Offers);
}
