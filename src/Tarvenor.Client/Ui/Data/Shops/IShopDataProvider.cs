using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Data.Shops;

/// <summary>What a part of the shop sells.</summary>
public interface IShopDataProvider
{
    List<TvProduct> GetOfferProducts(string? shopTag);
    List<TvProduct> GetAnkhProducts(string? shopTag);
}
