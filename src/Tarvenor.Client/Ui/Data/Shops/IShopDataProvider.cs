using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Data.Shops;

/// What a part of the shop sells.
public interface IShopDataProvider
{
    List<TvProduct> GetOfferProducts(string? shopTag);
    List<TvProduct> GetAnkhProducts(string? shopTag);
}
