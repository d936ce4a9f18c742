using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Data.Shops;

/// Reads the shop's catalogue.
public sealed class ShopDataProvider : IShopDataProvider
{
    [Inject] public TvPaymentModel PaymentModel { get; set; }

    public List<TvProduct> GetOfferProducts(string? shopTag) => PaymentModel.GetOfferProducts(shopTag);
    public List<TvProduct> GetAnkhProducts(string? shopTag) => PaymentModel.GetAnkhProducts(shopTag);
}
