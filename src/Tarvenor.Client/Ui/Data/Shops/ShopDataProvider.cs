/*
 * Passes the shop tag, which may be null, unchanged to the payment model and returns the model's
 * product lists without filtering or sorting them.
 */
using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Data.Shops;

/// <summary>Reads the shop's catalogue.</summary>
public sealed class ShopDataProvider : IShopDataProvider
{
    [Inject] public TvPaymentModel PaymentModel { get; set; }

    public List<TvProduct> GetOfferProducts(string? shopTag) => PaymentModel.GetOfferProducts(shopTag);
    public List<TvProduct> GetAnkhProducts(string? shopTag) => PaymentModel.GetAnkhProducts(shopTag);
}
